/*
 * Picks the icon of a watchlist item by its type: a service shows its logo, while categories and
 * tags share `IconContained` with different looks.
 */
import { CVColor, IconContained, ServiceLogo, useTheme } from '~/component-library';
import type { WatchListItemCardModel } from './WatchListCardModel';

interface Props {
  card: WatchListItemCardModel;
  size: number;
}

export function WatchListItemIcon({ card, size }: Props) {
  const theme = useTheme();
  if (card.cardType === 'service') return <ServiceLogo service={card.serviceLogo} size={size} />;
  // Services have returned above, so whatever is not a category here is a tag. A tag without a
  // color gets the fallback color, which keeps `look.color` defined for `CVColor.render`.
  const look =
    card.cardType === 'category'
      ? ({ ...card.icon, variant: 'spendingCategory' } as const)
      : ({
          name: 'tag',
          color: card.tagColor ?? 'qz-color-category-custom-sealBlue',
          variant: 'transactionTag',
        } as const);
  return (
    <IconContained
      name={look.name}
      variant={look.variant}
      containerColor={CVColor.render(look.color, theme)}
      size={size}
    />
  );
}
