import { useContext } from 'react';
import type { CardVariant } from './containerVariantConfig';
import { isDarkVariant } from './isDarkVariant';
import { VariantContext } from './VariantContext';

/**
 * Returns whether a part of a card has a dark background. Its own `variant` takes precedence over
 * the card's.
 */
export function useIsOnDark(variant: CardVariant | undefined): boolean {
  const enclosing = useContext(VariantContext);
  return isDarkVariant(variant ?? enclosing);
}
