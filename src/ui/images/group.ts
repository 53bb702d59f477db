import type { ImageSource } from 'expo-image';

/** What `require` gives for a picture: a number on phones, an address with its size in the browser. */
export type Picture = number | ImageSource;

/** A file for each group keeps the pictures of later screens out of the browser's first page. */
export const group = <Key extends string>(pictures: Record<Key, Picture>) => pictures;
