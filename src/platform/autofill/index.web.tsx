// The colours that a browser gives to a field it has filled in can't be overridden, only held back.
const HOLD_BACK = `
  input:autofill {
    transition: background-color 0s 1000000s, color 0s 1000000s;
  }
`;

/** Keeps the colours of the fields on this page when the browser fills them in. */
export function KeepFieldColors() {
  return (
    <style href="keep-field-colors" precedence="default">
      {HOLD_BACK}
    </style>
  );
}
