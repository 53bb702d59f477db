/** Of a post that the person has liked or kept. */
export const LIKED_RED = '#FF3B5C';
