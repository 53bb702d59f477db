/** What a post consists of, beside its text. */
export const MediaType = { text: 0, pictures: 1, video: 2 } as const;
