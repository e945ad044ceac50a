/*
 * Shows an alert and, if the user confirms, writes default values over the 'temporary' copy of one
 * form area's filters; declining writes nothing.
 */
import { useCallback } from 'react';
import { initializeEmptyTransactionListFilters } from '~/components/transactions/filters/initializeEmptyTransactionListFilters';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import type { FormArea } from '~/components/transactions/filters/TransactionListFilters';
import { transactionsListFilterSort } from '~/components/transactions/filters/transactionsListFilterSort';
import { showAlert } from '~/navigation/helpers/showAlert';

/**
 * Returns a function that asks for confirmation and then resets the filters in the modal. The list
 * itself changes only when the user presses "Apply".
 */
export const useClearFilters = (formArea: FormArea) =>
  useCallback(
    () =>
      void showAlert({
        title: 'Are you sure?',
        message:
          'This will clear any filters you’ve applied and set your sorting back to the default.',
        buttons: [
          {
            text: 'Yes, Clear Filters',
            variant: 'primary',
            closeOnPress: true,
            // The `reset` fields come second, so they win over the empty defaults where both set a
            // value. They are read from the store on press, not on render, so values stored after
            // the render are still used.
            onPress: () =>
              setTransactionsListFilterSort(formArea, 'temporary', {
                ...initializeEmptyTransactionListFilters(),
                ...transactionsListFilterSort.getState()[formArea].reset,
              }),
          },
          { text: 'No, Keep Filters', variant: 'secondary', closeOnPress: true },
        ],
      }),
    [formArea],
  );
