/*
 * Builds the to-do cards that show a single transaction. A factory receives a name for the log and
 * a function that finds the transaction in a card's details, and returns a component with an
 * `isSupported` check attached. Both kinds of card share one layout, in which the row opens the
 * transaction and the buttons get the remaining props.
 */
import { getFragment } from '~/graphql/getFragment';
import { logger } from '~/utilities/logger/logger';
import { BottomButtons, type BottomButtonsProps } from './BottomButtons';
import { CardTitleRow, toBadgeDate } from './CardTitleRow';
import type { CardOfKind, TodoCardData, TodoCardProps } from './TodoCardProps';
import {
  CategorizeTransactionTodoCard_DetailsFragmentDoc,
  CheckClearedTodoCard_DetailsFragmentDoc,
  TodoCardTransactionFragmentDoc,
  type CheckClearedTodoCard_DetailsFragment,
} from './TodoCardsList.generated';
import { openTransaction, TransactionRow } from './TransactionRow';

type Transaction = CheckClearedTodoCard_DetailsFragment['transaction'];

const GenericTransactionDisplayCard = ({
  transaction,
  ...buttons
}: BottomButtonsProps & { transaction: NonNullable<Transaction> }) => (
  <>
    <CardTitleRow
      title={buttons.config.title}
      badgeText={toBadgeDate(getFragment(TodoCardTransactionFragmentDoc, transaction).date)}
    />
    <TransactionRow transaction={transaction} onPress={() => openTransaction(transaction)} />
    <BottomButtons {...buttons} />
  </>
);

function createTransactionCard<Kind extends 'CheckClearedCard' | 'CategorizeTransactionCard'>(
  name: string,
  getTransaction: (card: CardOfKind<Kind>) => Transaction | undefined,
) {
  function TransactionCard({ card, ...handlers }: TodoCardProps<Kind>) {
    const transaction = getTransaction(card);
    // Callers can ask `isSupported` first. A card that still arrives without a transaction is
    // logged and draws nothing.
    if (!transaction) {
      logger.error(`Cannot render ${name} with null transaction`);
      return null;
    }
    // The cast gives access to `config` while `Kind` is still an open type parameter.
    return (
      <GenericTransactionDisplayCard
        transaction={transaction}
        config={(card as TodoCardData).config}
        {...handlers}
      />
    );
  }
  // Uses the same getter as the component, so the check and the rendering cannot disagree.
  const isSupported = (card: CardOfKind<Kind>) => Boolean(getTransaction(card));
  return Object.assign(TransactionCard, { isSupported });
}

/**
 * Missing details count as a missing transaction.
 */
export const CheckClearedTodoCard = createTransactionCard<'CheckClearedCard'>(
  'CheckClearedTodoCard',
  ({ details }) => getFragment(CheckClearedTodoCard_DetailsFragmentDoc, details)?.transaction,
);

export const CategorizeTransactionTodoCard = createTransactionCard<'CategorizeTransactionCard'>(
  'CategorizeTransactionTodoCard',
  ({ details }) =>
    getFragment(CategorizeTransactionTodoCard_DetailsFragmentDoc, details)?.transaction,
);
