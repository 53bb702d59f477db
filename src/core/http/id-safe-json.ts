// The server sends ids as bare numbers, and those of 16 digits and more lose their last digits there.
const ID_NAMES = [
  'stageId',
  'orderId',
  'pilotId',
  'userId',
  'userID',
  'addressId',
  'serviceItemId',
  'articleId',
  'postId',
  'commentId',
  'replyUserId',
  'tagId',
  'merchantImUserId',
  'evaluationId',
  'flowNo',
  'bizId',
  'withdrawNo',
  'productId',
  'merchantId',
  'brandId',
];
const LONG_NUMBER_DIGITS = 16;

// From the member's name, or from the colon before any other long number, to the last digit.
const ID_VALUE = new RegExp(
  [
    `(?:"(?:${ID_NAMES.join('|')})"\\s*:\\s*`,
    `"(?:applyId|reviewId|id)"\\s*:\\s*(?=\\d{${LONG_NUMBER_DIGITS}})`,
    `:\\s*(?=\\d{${LONG_NUMBER_DIGITS},}\\s*[,}\\]]))(\\d+)`,
  ].join('|'),
  'g',
);

// A whole string literal, with the number after it when the literal is a member's name. The end of
// the text closes a literal too, else a cut-off answer would be searched again from each quote.
const STRING_LITERAL = /"([^"\\]*(?:\\.[^"\\]*)*)(?:"|\\?$)(?:\s*:\s*(\d+)(?=\s*[,}\]]))?/gs;

/**
 * Puts the ids of a JSON text in quotes, in one pass, since a pass for each rule takes longer than the
 * parsing. It doesn't know string literals: a text with a colon and a long number in it breaks.
 */
export function patchJsonBigIntLiterals(text: string): string {
  let patched = '';
  let done = 0;
  ID_VALUE.lastIndex = 0;
  for (let match = ID_VALUE.exec(text); match; match = ID_VALUE.exec(text)) {
    const digits = match[1];
    const end = ID_VALUE.lastIndex;
    if (match[0].startsWith('"')) {
      const nameEnd = text.indexOf('"', match.index + 1);
      patched += `${text.slice(done, nameEnd)}":"${digits}"`;
    } else {
      patched += `${text.slice(done, end - digits.length)}"${digits}"`;
    }
    done = end;
  }
  return patched + text.slice(done);
}

/** The slower way, which leaves string literals and numbers with a fraction alone. */
function patchOutsideStrings(text: string): string {
  return text.replace(STRING_LITERAL, (literal, name: string, digits?: string) => {
    if (!digits) return literal;
    const isId = digits.length >= LONG_NUMBER_DIGITS || ID_NAMES.includes(name);
    return isId ? `"${name}":"${digits}"` : literal;
  });
}

export function parseResponseJson(text: string): unknown {
  for (const patch of [patchJsonBigIntLiterals, patchOutsideStrings]) {
    try {
      return JSON.parse(patch(text));
    } catch {
      // The next way is more careful.
    }
  }
  return JSON.parse(text);
}
