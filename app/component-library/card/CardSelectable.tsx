import { CardDNA, type CardParts, type SelectableContent } from './CardDNA';
import type { CardSelectionInput } from './getSelectionBehaviour';

export const CardSelectableMetricsConfig = {
  defaults: ['variant', 'cardContent'],
  variant: 'primary',
  cardContent: 'text',
} as const;

type Margins = 'm' | 'mv' | 'mh' | 'mt' | 'mr' | 'mb' | 'ml';

export interface CardSelectableProps
  extends
    CardSelectionInput,
    Pick<
      CardParts,
      | 'variant'
      | 'title'
      | 'sectionHeader'
      | 'media'
      | 'text'
      | 'slot'
      | 'children'
      | 'testID'
      | Margins
    > {
  /** The parts to show. `text` also shows `media`, and `slot` also shows `children`. */
  cardContent?: SelectableContent | undefined;
}

/** A card that is one of several choices. The caller stores the selection. */
export const CardSelectable = ({ control, formProps, ...card }: CardSelectableProps) => (
  <CardDNA {...card} config="selectable" input={{ control, formProps }} />
);
