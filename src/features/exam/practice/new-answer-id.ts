const toBase36 = (count: number) => count.toString(36);
const makeRun = () => toBase36(Math.random()).slice('0.'.length);

/** The name of one answer, under which it can be sent again without counting twice. */
export const newAnswerId = () => `caac_${toBase36(Date.now())}_${makeRun()}_${makeRun()}`;
