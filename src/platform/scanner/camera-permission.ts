export interface CameraPermission {
  granted: boolean;
  /** Whether a request would still reach the person. */
  canAskAgain: boolean;
}
