const LONE_SURROGATE = /[\uD800-\uDBFF][\uDC00-\uDFFF]|([\uD800-\uDFFF])/g;

const toByte = (character: string) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`;

/**
 * Works like `encodeURIComponent`, but replaces incomplete emoji instead of throwing an error. The
 * pattern `also` selects additional characters to encode.
 */
export function percentEncode(text: string, also?: RegExp): string {
  const encoded = encodeURIComponent(
    text.replace(LONE_SURROGATE, (pair, half?: string) => (half ? '\uFFFD' : pair)),
  );
  return also ? encoded.replace(also, toByte) : encoded;
}
