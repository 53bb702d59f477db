/**
 * Tells a video by the extension before any `?`, in either case.
 */
const VIDEO = /^[^?]*\.(m3u8|m4v|mov|mp4|webm)(\?|$)/i;

export const isVideoUrl = (address: string) => VIDEO.test(address.trim());
