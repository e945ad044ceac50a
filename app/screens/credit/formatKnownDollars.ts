/*
 * Formats dollars and gives 'Unknown' for null, but not for 0.
 */
import { formatDollars } from '~/utilities/money/formatDollars';

export const formatKnownDollars = (dollars: number | null): string =>
  dollars === null ? 'Unknown' : formatDollars(dollars);
