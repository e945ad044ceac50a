import { memo, type ReactNode, useMemo } from 'react';
import { Keyboard } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import type { ColorName } from '~/component-library';
import type { FragmentType } from '~/graphql/getFragment';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useVisibleTransactionTags } from '../tags/useVisibleTransactionTags';
import type { TooltipExpProps } from './TooltipExpProps';
import {
  type TransactionRow_TransactionFragment,
  TransactionRow_TransactionFragmentDoc,
} from './TransactionRow.generated';
import { TransactionRowUI } from './TransactionRowUI';

export const TransactionRowMetricsConfig = {
  defaults: ['view', 'showServiceLogo', 'readOnly'],
  view: 'default',
  showServiceLogo: true,
  readOnly: false,
} as const;

export interface TransactionRowProps {
  transaction:
    FragmentType<typeof TransactionRow_TransactionFragmentDoc> | TransactionRow_TransactionFragment;
  /** `inline` shows the bank's description of the transaction instead of the date. */
  view?: 'default' | 'inline' | undefined;
  showServiceLogo?: boolean | undefined;
  readOnly?: boolean | undefined;
  /** Whether pressing the icon changes the category, even in a read-only row. */
  isIconPressable?: boolean | undefined;
  hasBorder?: boolean | undefined;
  isInCard?: boolean | undefined;
  /** Must be opaque in a swipeable row. Otherwise, the buttons behind the row show through. */
  backgroundColor?: ColorName | undefined;
  /**
   * The user's search text. If only the bank's description contains it, the row also shows this
   * description.
   */
  searchedByName?: string | null | undefined;
  usePostedDate?: boolean | undefined;
  icon?: ReactNode;
  testID?: string | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  onPress?: (() => void) | undefined;
  /** Called before each press. If it returns false, the press is ignored. */
  checkIfPressable?: (() => boolean) | undefined;
  onLongPress_experiment?: (() => void) | undefined;
  /** If true, pressing the row selects it instead of opening the transaction. */
  isSelectable_experiment?: boolean | undefined;
  isSelected_experiment?: boolean | undefined;
  tooltipExpProps?: TooltipExpProps | undefined;
}

/**
 * Returns whether the searched text appears only in the bank's description of the transaction, and
 * not in its name.
 */
function isFoundByLongName(
  { shortName, longName }: TransactionRow_TransactionFragment,
  search: string | null | undefined,
): boolean {
  if (!search) return false;
  const text = search.trim().toLowerCase();
  return !shortName.toLowerCase().includes(text) && longName.toLowerCase().includes(text);
}

const always = () => true;

export const TransactionRow = memo(function TransactionRow({
  transaction: source,
  view = TransactionRowMetricsConfig.view,
  showServiceLogo = TransactionRowMetricsConfig.showServiceLogo,
  readOnly = TransactionRowMetricsConfig.readOnly,
  isIconPressable = true,
  searchedByName,
  onPress,
  checkIfPressable = always,
  onLongPress_experiment,
  isSelectable_experiment = false,
  isSelected_experiment = false,
  ...layout
}: TransactionRowProps) {
  const transaction = getFragmentOrLegacyType<TransactionRow_TransactionFragment>(
    TransactionRow_TransactionFragmentDoc,
    source,
  );
  const { tags } = useVisibleTransactionTags(transaction);
  const showLongName = useMemo(
    () => isFoundByLongName(transaction, searchedByName),
    [transaction, searchedByName],
  );

  const handleOpenTransaction = () => {
    Keyboard.dismiss();
    if (!checkIfPressable()) return;
    onPress?.();
    trackEvent('User Selected Transaction');
    if (isSelectable_experiment) return;
    void openModal(Route.AppModal_TransactionDetail, {
      transactionId: transaction.id,
      showRelated: view === 'default',
      isIncome: transaction.subscription?.isIncome,
    });
  };

  const handleLongPress = () => {
    Keyboard.dismiss();
    if (checkIfPressable()) onLongPress_experiment?.();
  };

  const handleIconPress = () => {
    Keyboard.dismiss();
    if (!checkIfPressable()) return;
    void openModal(Route.AppModal_ChangeTransactionCategory, {
      transaction,
      feedbackSource: 'transaction_row',
    });
  };

  return (
    <TransactionRowUI
      {...layout}
      view={view}
      transaction={transaction}
      showServiceLogo={showServiceLogo}
      handleOpenTransaction={readOnly ? undefined : handleOpenTransaction}
      handleLongPress={readOnly || !onLongPress_experiment ? undefined : handleLongPress}
      showLongName={showLongName}
      transactionTags={tags}
      handleIconPress={isIconPressable ? handleIconPress : undefined}
      isSelectable_experiment={isSelectable_experiment}
      isSelected_experiment={isSelected_experiment}
    />
  );
});
