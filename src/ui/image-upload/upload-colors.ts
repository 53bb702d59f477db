/**
 * Three fixed colours whose exact hex texts are part of their type.
 */
export const uploadColors = { ground: '#F5F5F5', hint: '#999999', remove: '#F53F3F' } as const;
