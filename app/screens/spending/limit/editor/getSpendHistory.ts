/*
 * Turns dated spending amounts into entries for the limit editor's graph, giving each one a short
 * month name, such as "Jan" for 2024-01-01, and the same callback for opening the spending
 * category.
 */
import { DateTime } from 'luxon';
import type { AmountOnDay } from '~/models/spending/getCumulativesForMonth';
import { navigateToSpendingMetaCategory } from '~/navigation/helpers/categories/navigateToSpendingMetaCategory';
import { formatEnglish } from '~/utilities/dates/formatEnglish';

const navigateToCategory = () =>
  void navigateToSpendingMetaCategory({ excludeBillsAndUtilities: false });

export const getSpendHistory = (entries: readonly AmountOnDay[]) =>
  entries.map(({ date, amount }) => ({
    date,
    amount,
    label: formatEnglish(DateTime.fromISO(date), 'LLL'),
    navigateToCategory,
  }));

export type SpendHistoryEntry = ReturnType<typeof getSpendHistory>[number];
