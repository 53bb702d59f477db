/** The design frame of the login screens. Only its width enters the scale. */
export const LOGIN_FRAME = { width: 375, height: 812, bg: '#121216' } as const;

export interface DesignRect {
  left: number;
  top: number;
  width: number;
  height: number;
}
