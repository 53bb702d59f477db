/** Places on the design frame. */
export const SMS_LOGIN_LAYOUT = {
  decorGlow: { left: -120, top: -120, width: 360, height: 360 },
  decorWave: { left: 0, top: 440, width: 480, height: 372 },
  title: { left: 32, top: 170, width: 238, height: 28 },
  subtitle: { left: 32, top: 211, width: 238, height: 36 },
  fieldPhone: { left: 32, top: 350, width: 311, height: 51 },
  fieldCode: { left: 32, top: 413, width: 311, height: 51 },
  sendCode: { left: 233, top: 413, width: 110, height: 51 },
  btnLogin: { left: 32, top: 639, width: 311, height: 38 },
  agreement: { left: 32, top: 698, width: 239, height: 14 },
} as const;

/** What the gap between the code field and the login button can give away in a short window. */
const GAP_TO_SPARE = 145;
export const ERROR_GAP = 8;
/** Two lines of an error text and some air below them. */
const ERROR_SPACE = 52;

/** Where the login button and the agreement, with the error line below it, stand in a window of this height. */
export function placeSmsLoginFooter(scale: number, windowHeight: number) {
  const { btnLogin, agreement } = SMS_LOGIN_LAYOUT;
  const errorTop = (agreement.top + agreement.height) * scale + ERROR_GAP;
  const missing = Math.max(errorTop + ERROR_SPACE - windowHeight, 0);
  const lift = Math.min(missing, GAP_TO_SPARE * scale);
  return {
    btnLogin: { ...btnLogin, top: btnLogin.top - lift / scale },
    agreement: { ...agreement, top: agreement.top - lift / scale },
    contentBottom: errorTop + ERROR_SPACE - lift,
  };
}
