export enum FillModeType {
  /** Shows the whole picture. */
  FillModeAspectFit,
  /** Fills the surface, and crops the picture to it. */
  FillModeAspectFill,
}
