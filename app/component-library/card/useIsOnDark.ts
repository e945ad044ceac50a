import { useContext } from 'react';
import type { CardVariant } from './containerVariantConfig';
import { isDarkVariant } from './isDarkVariant';
import { VariantContext } from './VariantContext';

/** Whether a part stands on a dark card: by its own variant, else by the card's. */
export function useIsOnDark(variant: CardVariant | undefined): boolean {
  const enclosing = useContext(VariantContext);
  return isDarkVariant(variant ?? enclosing);
}
