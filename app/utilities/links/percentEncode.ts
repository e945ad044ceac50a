const LONE_SURROGATE = /[\uD800-\uDBFF][\uDC00-\uDFFF]|([\uD800-\uDFFF])/g;

const toByte = (character: string) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`;

/**
 * Encodes the text like `encodeURIComponent`, and also the characters that `also` matches. Half an
 * emoji is replaced, because `encodeURIComponent` would throw.
 */
export function percentEncode(text: string, also?: RegExp): string {
  const encoded = encodeURIComponent(
    text.replace(LONE_SURROGATE, (pair, half?: string) => (half ? '\uFFFD' : pair)),
  );
  return also ? encoded.replace(also, toByte) : encoded;
}
