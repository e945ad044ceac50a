import { formatWholeDollars } from './formatWholeDollars';

/** Formats money while it is typed; with the pad flag the cents always have two digits. */
export function autocompleteDollarAmount(text: string, shouldPad: boolean): string {
  if (text === '' || text === '$') return '';
  const [dollars = '', cents] = text.replace(/[^\d.]/g, '').split('.', 2);
  const whole = formatWholeDollars(dollars);
  if (cents === undefined) return whole;
  return `${whole}.${cents.slice(0, 2).padEnd(shouldPad ? 2 : 0, '0')}`;
}
