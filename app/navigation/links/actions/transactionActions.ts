/*
 * Maps the links about transactions to the tab, the export and the screens of one transaction or
 * category. Handlers that show a title or colors fetch them first, since the link holds only an
 * id, and open nothing if the item isn't found. The export turns the query into filters and opens
 * a fitting screen beneath its modal.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { openChangeTransactionCategory } from '~/navigation/helpers/categories/openChangeTransactionCategory';
import { routeToMetaCategoryScreen } from '~/navigation/helpers/categories/routeToMetaCategoryScreen';
import { navigateToTransactionCategoryV2FromDeepLink } from '~/navigation/helpers/categories/transactionCategoryScreen';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { CustomFilterType } from '~/utilities/timePeriods/dateFilters';
import { getTimePeriodByName } from '~/utilities/timePeriods/getTimePeriodByName';
import type { DeepLinkAction, DeepLinkActions } from '../DeepLinkAction';
import type { LinkQuery } from '../parseLink';
import { fromWidget, tab } from '../open';
import { readNodeId, getText } from '../readQuery';
import { TransactionCategoryDeeplinkDocument } from './TransactionCategoryDeeplink.generated';
import { TransactionRelatedHistoryDeeplinkDocument } from './TransactionRelatedHistoryDeeplink.generated';

const openCategory: DeepLinkAction = async ({ params }) => {
  const transactionCategoryId = readNodeId(params, 'globalTransactionCategoryId');
  const { data } = await executeGraphQLQuery(
    TransactionCategoryDeeplinkDocument,
    { transactionCategoryId },
    { requestPolicy: 'network-only' },
  );
  const category = data?.transactionCategory;
  // Covers a missing category as well as a node of another type, and lets TypeScript narrow the
  // type so that the fields below can be read.
  if (category?.__typename !== 'TransactionCategory') return;
  const { label: title, colors, iconKey } = category;
  await navigateToTransactionCategoryV2FromDeepLink({
    title,
    colors,
    transactionCategoryId,
    iconKey,
  });
};

const openRelatedHistory: DeepLinkAction = async ({ params }) => {
  const transactionId = readNodeId(params, 'globalTransactionId');
  const { data } = await executeGraphQLQuery(
    TransactionRelatedHistoryDeeplinkDocument,
    { transactionId },
    { requestPolicy: 'network-only' },
  );
  const transaction = data?.transaction;
  // Without the transaction there is no title to show, so the link ends here.
  if (transaction?.__typename !== 'Transaction') return;
  await openModal(Route.AppModal_TransactionRelatedHistory, {
    transactionId,
    colors: transaction.category?.colors,
    title: transaction.shortName,
  });
};

/**
 * Turns the `period` of a link into the first and last day of a custom filter. The interval ends
 * at the start of the next period, so one day is subtracted: on 15 March 2024, `lastMonth` ends on
 * 1 March and gives 2024-02-01 to 2024-02-29. Without a period both dates are null.
 */
const datesOf = (query: LinkQuery) => {
  const interval = getTimePeriodByName(getText(query, 'period') ?? '')?.interval;
  return {
    dates: {
      from: interval?.start?.toISODate() ?? null,
      to: interval?.end?.minus({ days: 1 }).toISODate() ?? null,
    },
    datesFilter: CustomFilterType.custom,
  };
};

const exportTransactions: DeepLinkAction = async ({ query }) => {
  const filters = datesOf(query);
  const metaCategory = getText(query, 'metaCategory');
  // A repeated `metaCategory` isn't a single text and so falls through to the general export.
  if (metaCategory) {
    // The category screen gets the same dates as the export, so both show the same period.
    await routeToMetaCategoryScreen(metaCategory, { dates: filters.dates });
    await openModal(Route.AppModal_TransactionsExport, {
      formArea: 'categoryScreen',
      transactionCategoryName: metaCategory,
      initialFilters: filters,
    });
    // Without this return the general export would open on top.
    return;
  }
  await jumpToHomeScreen(Route.Home_Transactions);
  // `categoryIds` may be absent, one text or a list; wrapping it and calling `flat` gives [],
  // ['c1'] or ['c1', 'c2'].
  await openModal(Route.AppModal_TransactionsExport, {
    formArea: 'transactionDetails',
    initialFilters: { ...filters, categoryIds: [query.categoryIds ?? []].flat() },
  });
};

/**
 * `fromWidget` gets a screen name besides the handler, because a tap on a widget is tracked under
 * that name.
 */
export const transactionActions: DeepLinkActions = {
  '/dashboard/transactions': fromWidget(Route.Home_Transactions, tab(Route.Home_Transactions)),
  '/dashboard/transactions/export': exportTransactions,
  '/dashboard/transactionCategory/:globalTransactionCategoryId': fromWidget(
    Route.HomeStack_TransactionCategoryV2,
    openCategory,
  ),
  '/dashboard/transaction/:globalTransactionId/edit': ({ params }) =>
    openModal(Route.AppModal_TransactionDetail, {
      transactionId: readNodeId(params, 'globalTransactionId'),
    }),
  '/dashboard/transaction/:globalTransactionId/editCategory': ({ params }) =>
    openChangeTransactionCategory(readNodeId(params, 'globalTransactionId'), 'deep_link'),
  '/dashboard/transactionRelatedHistory/:globalTransactionId': openRelatedHistory,
};
