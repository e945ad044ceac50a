/*
 * Wraps the shared card so that a press on its surface calls `onPress`, while the title above
 * stays outside the button.
 */
import { CardDNA, type CardParts } from './CardDNA';

export const CardClickableMetricsConfig = { defaults: ['variant'], variant: 'primary' } as const;

export interface CardClickableProps extends CardParts {
  onPress?: (() => void) | undefined;
}

/** A card that is one large button. */
export const CardClickable = (props: CardClickableProps) => (
  <CardDNA {...props} config="clickable" />
);
