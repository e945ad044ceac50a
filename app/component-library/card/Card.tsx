import { CardDNA, type CardParts } from './CardDNA';

export const CardMetricsConfig = { defaults: ['variant'], variant: 'primary' } as const;

export type CardProps = CardParts;

/** A rounded box for content. If the whole card must react to presses, use `CardClickable`. */
export const Card = (props: CardProps) => <CardDNA {...props} config="base" />;
