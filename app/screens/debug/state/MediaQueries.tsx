/*
 * Lists the current media query values, one row per name, with long numbers shortened.
 */
import { ContentRow, useMediaQueries } from '~/component-library';

const DECIMALS = 4;

function toText(value: string | number | boolean): string {
  if (typeof value !== 'number') return String(value);
  const rounded = value.toFixed(DECIMALS);
  // The ellipsis marks lost digits: 0.5 survives the rounding and shows as "0.5", while 1.33333
  // shows as "1.3333…".
  return Number(rounded) === value ? String(value) : `${rounded}…`;
}

export const MediaQueries = () =>
  Object.entries(useMediaQueries()).map(([name, value]: [string, string | number | boolean]) => (
    <ContentRow key={name} border label={name} value={toText(value)} />
  ));
