/** What a view shows itself. It would show an error of its own in place of the page for the rest. */
export const IN_PAGE_ADDRESS = /^(https?|about|data|blob):/i;

/** Everything: the view hands an address that isn't listed to whatever app opens it. */
export const ANY_ORIGIN = ['*'];
