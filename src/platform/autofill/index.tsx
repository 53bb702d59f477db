/** Only browsers recolour the fields that they fill in. */
export function KeepFieldColors() {
  return null;
}
