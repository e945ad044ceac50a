/**
 * Edits an amount held as a string, one key at a time, and splits that string into characters for
 * display. `pressKey` asks `isRefused` before it appends a key, while backspace skips that check.
 */
export const BACKSPACE = '<';
export const POINT = '.';

const MOST_DIGITS = 9;
const MOST_DECIMALS = 2;

export function splitValue({ value }: { value: string }) {
  const values = value.split('').map((text, index) => ({ key: `${text}-${index}`, index, text }));
  const decimalIndex = value.indexOf(POINT);
  // The slice keeps the point, so `12.50` gives `1`, `2` and `.`.
  const numbers = decimalIndex < 0 ? values : values.slice(0, decimalIndex + 1);
  return { values, decimalIndex, numbers };
}

function isRefused(value: string, key: string, allowZero: boolean): boolean {
  const [whole = '', decimals] = value.split(POINT);
  // After `12.5` one more digit fits; after `12.50` every digit and a second point are refused.
  if (decimals !== undefined) return key === POINT || decimals.length >= MOST_DECIMALS;
  if (whole === '') return !allowZero && (key === '0' || key === POINT);
  return key !== POINT && whole.length >= MOST_DIGITS;
}

/**
 * `flashes` says whether the pressed key lights up, and `shakes` whether the amount on the screen
 * shakes.
 */
export function pressKey(value: string, key: string, allowZero: boolean) {
  const answer = (next: string, flashes: boolean, shakes: boolean) => ({
    value: next.replace(/^0+/, ''),
    flashes,
    shakes,
  });
  if (key === BACKSPACE) return answer(value.slice(0, -1), true, value === '');
  return isRefused(value, key, allowZero)
    ? answer(value, false, true)
    : answer(value + key, true, false);
}
