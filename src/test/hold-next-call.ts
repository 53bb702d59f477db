/** Makes the next call of a mock hang until the returned function gives its result. */
export function holdNextCall<Value>(mock: { mockReturnValueOnce(held: Promise<Value>): unknown }) {
  let finish!: (result: Value | Promise<Value>) => void;
  const held = new Promise<Value>((resolve) => {
    finish = resolve;
  });
  mock.mockReturnValueOnce(held);
  return finish;
}
