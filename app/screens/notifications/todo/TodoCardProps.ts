/*
 * Derives the card types from the list query, so a change to the query reaches all card components
 * at compile time.
 */
import type { TodoCardsListQuery } from './TodoCardsList.generated';

export type TodoCardData = NonNullable<TodoCardsListQuery['viewer']>['todoCards'][number];

export type CardOfKind<Kind> = Extract<TodoCardData, { __typename: Kind }>;

export interface TodoCardProps<Kind = TodoCardData['__typename']> {
  card: CardOfKind<Kind>;
  onDismiss: () => void;
  onFulfill: () => void;
}
