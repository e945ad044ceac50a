import { useCallback } from 'react';
import { handleMutationError } from '~/graphql/handleMutationError';
import type { IgnoredFrom } from '~/graphql/schema.generated';
import { IGNORE_OPTIONS } from '~/models/transactions/IGNORE_OPTIONS';
import { setTransactionIgnored } from '~/mutations/transactions/setTransactionIgnored';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { type EditedTransaction, readQuickEdits } from './readQuickEdits';

interface Options {
  transaction: EditedTransaction;
  /**
   * If true, the text for the current choice is short, such as "Budgets", so it fits next to a
   * label.
   */
  shortDescription?: boolean | undefined;
}

interface Selection {
  ignoredFrom: IgnoredFrom | null;
  onRequestClose: () => void;
}

const SHORT = { none: 'No', budget: 'Budgets', everything: 'Everything' };

const describe = (ignoredFrom: IgnoredFrom | null, isShort: boolean): string =>
  isShort
    ? SHORT[ignoredFrom ?? 'none']
    : (IGNORE_OPTIONS.find(({ value }) => value === ignoredFrom)?.label ?? '');

/**
 * Returns a function that opens the sheet for ignoring a transaction, either in budgets or
 * everywhere. Also returns a text for the current choice.
 */
export function useHandleIgnore({ transaction: source, shortDescription = false }: Options) {
  const transaction = readQuickEdits(source);
  const id = transaction?.id;
  const ignoredFrom = transaction?.ignoredFrom ?? null;

  const handleIgnore = useCallback((): void => {
    if (!id) return;
    const onSelect = async (selection: Selection): Promise<void> => {
      try {
        await setTransactionIgnored({ transactionNodeId: id, ignored: selection.ignoredFrom });
        selection.onRequestClose();
      } catch (error) {
        handleMutationError(error);
      }
    };
    void openModal(Route.AppModal_TransactionIgnore, { ignoredFrom, onSelect });
  }, [id, ignoredFrom]);

  return {
    handleIgnore,
    ignoreDescription: describe(ignoredFrom, shortDescription),
    ignoreIndicator: undefined,
  };
}
