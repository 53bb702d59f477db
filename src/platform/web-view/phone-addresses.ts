/** What a web view shows itself. Led to any other address, it would show an error in place of the page. */
export const IN_PAGE_ADDRESS = /^(https?|about|data|blob):/i;

/** All of them, so that each address is asked about: one that isn't listed goes to another app unasked. */
export const ANY_ORIGIN = ['*'];
