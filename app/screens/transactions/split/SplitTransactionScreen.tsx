/*
 * Lets the user divide a transaction into several parts and save them. SplitTransactionScreen
 * takes only the id from the transaction it is given and renders SplitForm with the one that
 * EditedTransaction supplies. SplitForm creates the editor, which holds the rows, the method and
 * the focus, and shares it with the method picker, the rows and the save handler. The header gets
 * its state from the same rows, so an edit can also enable or disable Save.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import {
  AppModalCloseButton_Deprecated,
  BannerInline,
  Box,
  Button,
  KeyboardAvoidingView,
  Row,
  ScrollBox,
  Text,
} from '~/component-library';
import { CategoryInputDocument } from '~/components/categories/CategoryInput.generated';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import type { SplitParams } from '~/models/transactions/splits/EditedSplit';
import {
  areAnySplitsZero,
  isAnyRemainderLeft,
  toCents,
} from '~/models/transactions/splits/splitRows';
import { Route } from '~/navigation/helpers/Route';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';
import { TransactionDetail_SplitParentFragmentDoc } from '../detail/TransactionDetail.generated';
import { EditedTransaction } from '../sheets/EditedTransaction';
import { Interaction } from './splitTransactionInteractions';
import { SplitRow } from './SplitRow';
import { SplitTransactionDropdown } from './SplitTransactionDropdown';
import { useHeaderActions } from './useHeaderActions';
import { useSplitTransactionHandlers } from './useSplitTransactionHandlers';
import { useSplitTransactionSaveHandler } from './useSplitTransactionSaveHandler';

interface Props extends SplitParams {
  /**
   * Called several times with different options, so a call must add to the earlier options and not
   * replace them.
   */
  setNavigationOptions: SetNavigationOptions;
}

function SplitForm({ setNavigationOptions, ...params }: Props) {
  const { amount, shortName } = params.parentTransaction;
  const editor = useSplitTransactionHandlers(params.parentTransaction);
  const rows = editor.editedSplitTransactions;
  const [{ data }] = useQuery({ query: CategoryInputDocument, isEssential: true });
  // The first row gets what the others leave, so zero there means that they use up the whole
  // total. With a total of $100.01, typing 100.02 in the second row shows the banner. A lone row
  // has no others to correct, so it is left out.
  const isTooMuch = rows.length > 1 && toCents(rows[0]?.amount ?? null) === 0;

  // The save handler supplies the save action and the running state. Save needs at least two rows,
  // because a single row divides nothing.
  useHeaderActions({
    ...useSplitTransactionSaveHandler(params, editor),
    handleCancel: () => editor.track(Interaction.bailed),
    isDisabled:
      rows.length < 2 || areAnySplitsZero(rows, true) || !isAnyRemainderLeft(rows, amount),
    setNavigationOptions,
  });
  // As an effect event, this can read the current editor without being a dependency. The effect
  // below therefore runs on mount alone, and later edits do not report another opening.
  const trackOpening = useEffectEvent(() =>
    editor.track(editor.isEditingExistingSplit ? Interaction.edit : Interaction.started),
  );
  useEffect(() => trackOpening(), []);

  return (
    <KeyboardAvoidingView flex={1} behavior="padding">
      <Box backgroundColor="qz-color-surface-default">
        <Row alignItems="center" gap={2} ph={2.5} pb={2} pt={1}>
          <Text.LabelRegular flex={1} numberOfLines={1}>
            {shortName}
          </Text.LabelRegular>
          <Text.HeadingSmall>{formatTransactionAmount({ amount })}</Text.HeadingSmall>
        </Row>
        <SplitTransactionDropdown
          splitMethod={editor.splitMethod}
          onChange={editor.handleChangeSplitMethod}
        />
      </Box>
      {isTooMuch && (
        <BannerInline
          mh={2}
          mt={2}
          variant="systemWarning"
          icon="info"
          body={`The other splits must add up to less than ${formatCurrency({ amount: Math.abs(amount) })}.`}
        />
      )}
      <ScrollBox
        ref={editor.scrollViewRef}
        safeBottom
        flex={1}
        p={2}
        pb={5}
        gap={2}
        keyboardShouldPersistTaps="handled"
      >
        {editor.keys.map((key, index) => (
          <SplitRow
            key={key}
            editor={editor}
            index={index}
            categories={data?.viewer?.transactionCategories ?? []}
          />
        ))}
        <Button
          variant="secondary"
          iconLeft="add"
          label="Add a split"
          onPress={editor.handleAddTransactionSplit}
        />
      </ScrollBox>
    </KeyboardAvoidingView>
  );
}

export function SplitTransactionScreen({ parentTransaction: { id }, ...form }: Props) {
  const setOptions = useEffectEvent(form.setNavigationOptions);
  // Gives the header a close button that does not depend on the form. When SplitForm mounts later,
  // useHeaderActions replaces it with one that also reports that the user left.
  useLayoutEffect(
    () =>
      setOptions({
        headerLeft: () => (
          <AppModalCloseButton_Deprecated routeName={Route.AppModal_SplitTransaction} />
        ),
      }),
    [],
  );
  return (
    <EditedTransaction id={id}>
      {(transaction) => (
        <SplitForm
          {...form}
          parentTransaction={getFragment(TransactionDetail_SplitParentFragmentDoc, transaction)}
        />
      )}
    </EditedTransaction>
  );
}
