import { CardDNA, type CardParts } from './CardDNA';

export const CardMetricsConfig = { defaults: ['variant'], variant: 'primary' } as const;

export type CardProps = CardParts;

/** A surface for content. */
export const Card = (props: CardProps) => <CardDNA {...props} config="base" />;
