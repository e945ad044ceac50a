// Matches only from the start of a word. Otherwise, streets such as "Campo 5" and "Expo Bin" would
// count as post office boxes.
const POST_OFFICE_BOX =
  /\b(?:p(?:ost(?:al)?)?[-.\s]*(?:(?:o(?:ffice)?[-.\s]*)?b(?:ox|in|\b|\d)|o(?:ffice|\b)[-\s]*\d|code)|box[-\s]*\d)/i;

export const validateNoPOBox = (line: string): string | null =>
  POST_OFFICE_BOX.test(line) ? 'Please use a physical address. P.O. boxes are not allowed.' : null;
