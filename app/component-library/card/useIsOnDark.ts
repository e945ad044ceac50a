import { useContext } from 'react';
import type { CardVariant } from './containerVariantConfig';
import { isDarkVariant } from './isDarkVariant';
import { VariantContext } from './VariantContext';

/**
 * Returns whether a part of a card has a dark background. The `variant` of the part takes
 * precedence over that of the card.
 */
export function useIsOnDark(variant: CardVariant | undefined): boolean {
  const enclosing = useContext(VariantContext);
  return isDarkVariant(variant ?? enclosing);
}
