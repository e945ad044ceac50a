/**
 * Formats an American phone number: `6085550177` becomes "(608) 555 0177". Throws an error if the
 * text is not such a number.
 */
export function formatPhoneNumber(text: string): string {
  const parts = /^1?(\d{3})(\d{3})(\d{4})$/.exec(text.replace(/\D/g, ''));
  if (!parts) throw new Error('The text is no phone number');
  return `(${parts[1]}) ${parts[2]} ${parts[3]}`;
}
