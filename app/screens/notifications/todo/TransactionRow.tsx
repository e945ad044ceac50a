/*
 * Renders a transaction as a pressable row with a logo, a name and an amount, for use within to-do
 * cards. The row leaves the press to its parent, which can open the transaction with
 * `openTransaction` or do something else, such as expand a list.
 */
import { IconContained, Pressable, ServiceLogo, Text, type ColorName } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';
import { TodoCardTransactionFragmentDoc } from './TodoCardsList.generated';

export const openTransaction = ({ id }: { id: string }): void =>
  void openModal(Route.AppModal_TransactionDetail, { transactionId: id });

interface Props {
  /**
   * Masked fragment data: a parent can pass it on, but the fields are read through `getFragment`
   * here.
   */
  transaction: FragmentType<typeof TodoCardTransactionFragmentDoc>;
  onPress: () => void;
}

export function TransactionRow({ transaction, onPress }: Props) {
  // The subscription's logo takes precedence over the category's icon, and without either the icon
  // gets a null name and no color. A negative `amount` is shown in the success color, zero and
  // positive ones in the default color.
  const { shortName, amount, subscription, category } = getFragment(
    TodoCardTransactionFragmentDoc,
    transaction,
  );
  // Formatted once, so the visible text and the accessibility label agree.
  const shownAmount = formatTransactionAmount({ amount });
  return (
    <Pressable
      flexDirection="row"
      alignItems="center"
      ph={2}
      pv={1.25}
      gap={1.5}
      accessibilityLabel={`${shortName}, ${shownAmount}`}
      onPress={onPress}
    >
      {subscription ? (
        <ServiceLogo subscription={subscription} size={24} />
      ) : (
        <IconContained
          variant="spendingCategory"
          name={category?.iconKey ?? null}
          size={24}
          containerColor={category?.colors.base as ColorName | undefined}
        />
      )}
      <Text.ParagraphRegular flex={1} weight="medium" numberOfLines={1}>
        {shortName}
      </Text.ParagraphRegular>
      <Text.ParagraphRegular
        weight="demibold"
        color={amount < 0 ? 'qz-color-text-semantic-success' : 'qz-color-text-default'}
      >
        {shownAmount}
      </Text.ParagraphRegular>
    </Pressable>
  );
}
