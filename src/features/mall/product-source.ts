/** New machines are booked at their shop. */
export const SCENE_SOURCE = 'scene';
export const SECONDHAND_SOURCE = 'secondHand';

/** Where a machine comes from. */
export type ProductSource = typeof SCENE_SOURCE | typeof SECONDHAND_SOURCE;

/** Their machines are bought in the app. */
export const TRANSACTION_SOURCES: readonly (string | undefined)[] = [SECONDHAND_SOURCE];

export const isSceneSource = (source?: string) => source === SCENE_SOURCE;
export const isSecondHandSource = (source?: string) => source === SECONDHAND_SOURCE;
export const isTransactionSource = (source?: string) => TRANSACTION_SOURCES.includes(source);

export const withSource = <Params extends object>(params: Params, source?: string) =>
  source ? { ...params, source } : params;
