import { USER_AVATAR_DEFAULT } from './default-avatars';

/** The address to load for a picture of the chat service, which has a .png beside each .svg. */
export function handleImageUrl(address: string): string {
  if (address && !/^https?:\/\//i.test(address)) return USER_AVATAR_DEFAULT;
  return address.replace(/[^/]*\.svg$/, (name) => name.toLowerCase().replace('.svg', '.png'));
}
