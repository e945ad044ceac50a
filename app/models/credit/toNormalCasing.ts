import { capitalize } from '~/utilities/text/capitalize';

const KEPT_IN_CAPITALS = new Set(['US', 'USA', 'NA', 'FCU', 'CU', 'LLC', 'PO', 'FHA', 'VA']);

/** The credit bureau sends names in capital letters. */
export const toNormalCasing = (text: string | null | undefined): string =>
  (text ?? '').replace(/[^\s/().,-]+/g, (word) =>
    KEPT_IN_CAPITALS.has(word.toUpperCase()) ? word.toUpperCase() : capitalize(word.toLowerCase()),
  );
