import { capitalize } from '~/utilities/text/capitalize';

const KEPT_IN_CAPITALS = new Set(['US', 'USA', 'NA', 'FCU', 'CU', 'LLC', 'PO', 'FHA', 'VA']);

/**
 * Converts names from the credit bureau, which sends them in capital letters. For example,
 * `FIRST BANK NA` becomes `First Bank NA`.
 */
export const toNormalCasing = (text: string | null | undefined): string =>
  (text ?? '').replace(/[^\s/().,-]+/g, (word) =>
    KEPT_IN_CAPITALS.has(word.toUpperCase()) ? word.toUpperCase() : capitalize(word.toLowerCase()),
  );
