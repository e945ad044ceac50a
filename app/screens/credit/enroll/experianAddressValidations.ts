/**
 * Validates the parts of an address; a validator returns null for a valid text and otherwise the
 * message to show. `line` builds the check for both address lines. It accepts an empty text, so
 * `address_line_1` has to test for that itself.
 */
const line = (name: string) => (text: string) => {
  if (text.length > 180) return `${name} cannot exceed 180 characters`;
  return /^[A-Za-z\d\s./#-]*$/.test(text)
    ? null
    : `${name} can only contain letters, numbers, spaces, ., -, /, and #`;
};

export const experianAddressValidations = {
  address_line_1: (text: string) =>
    text ? line('Street address')(text) : 'Street address is required',
  address_line_2: line('Apt/Unit/Floor'),
  city(text: string) {
    if (!text) return 'City is required';
    if (text.length > 30) return 'City cannot exceed 30 characters';
    return /^[A-Za-z\s]+$/.test(text) ? null : 'City can only contain letters and spaces';
  },
  state(text: string) {
    if (!text) return 'State is required';
    // Checked before the letters, so “Wis” gets this message and “W1” the next one.
    if (text.length !== 2) return 'State must be 2 characters';
    return /^[A-Za-z]+$/.test(text) ? null : 'State can only contain letters';
  },
};
