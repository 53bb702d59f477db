/** Places on the design frame. */
export const ROLE_SELECT_LAYOUT = {
  decorGlow: { left: -120, top: -120, width: 360, height: 360 },
  decorWave: { left: 0, top: 440, width: 480, height: 372 },
  logo: { left: 164, top: 145, width: 48, height: 48 },
  slogan: { top: 224 },
  subtitle: { top: 267 },
  roleUser: { left: 32, top: 406, width: 311, height: 51 },
  rolePilot: { left: 32, top: 469, width: 311, height: 51 },
} as const;
