import type { DocumentInput } from '@urql/core';
import { pipe, take, toPromise } from 'wonka';
import { CashManagementCohortDocument } from '~/components/dashboard/CashManagementCohort.generated';
import { DashboardQueryDocument } from '~/components/dashboard/DashboardQuery.generated';
import { getDashboardQueryVariables } from '~/components/dashboard/getDashboardQueryVariables';
import { getOfferedChartCards } from '~/components/dashboard/getOfferedChartCards';
import { getOfferedDashboardCards } from '~/components/dashboard/getOfferedDashboardCards';
import { isOfferedCashManagement } from '~/components/dashboard/isOfferedCashManagement';
import { systemSwipeyCards } from '~/components/dashboard/systemSwipeyCards';
import { getSpendMonitorActivation } from '~/components/spending/getSpendMonitorActivation';
import { SimpleSpendMonitorActivationCohortDocument } from '~/components/spending/SimpleSpendMonitorActivationCohort.generated';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { getClient } from '~/graphql/getClient';
import { getActiveCardIndex } from '~/models/dashboard/getActiveCardIndex';
import { getStore } from '~/state/store/getStore';
import { useLastVariantsStore } from '~/state/stores/lastVariants/useLastVariantsStore';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { waitForHydration } from '~/state/stores/waitForHydration';
import { equalByValue } from '~/utilities/values/equalByValue';

/**
 * Returns the result of a query, from the cache if possible. Old data is good enough here, because
 * the dashboard reloads it.
 */
const findAnswer = async <Data>(query: DocumentInput<Data, object>) =>
  (await pipe(getClient().query(query, {}), take(1), toPromise)).data;

/**
 * Returns which cards the user's experiments include, or undefined if a variant is still unknown.
 */
function toCardAvailability(slugs: Record<string, string | undefined>) {
  const { 'spend-monitor-activation': spendMonitor, 'cash-management': cashManagement } = slugs;
  if (!spendMonitor || !cashManagement) return undefined;
  return {
    hasSpendLimit: getSpendMonitorActivation(spendMonitor).inAnyActivationCohort,
    hasCashManagement: isOfferedCashManagement(cashManagement),
  };
}

async function loadCardAvailability() {
  const [spendMonitor, cashManagement] = await Promise.all([
    findAnswer(SimpleSpendMonitorActivationCohortDocument),
    findAnswer(CashManagementCohortDocument),
  ]);
  return toCardAvailability({
    'spend-monitor-activation': spendMonitor?.viewer?.ssmActivationCohort.slug,
    'cash-management': cashManagement?.viewer?.cashManagementCohort.slug,
  });
}

/** Loads the data of the enabled cards, and the code of the cards that the user sees first. */
function requestCards(offer: NonNullable<ReturnType<typeof toCardAvailability>>) {
  const { abtests, dashboard, dismissables, finEdContent, reports } = getStore().getState();
  const charts = getOfferedChartCards(systemSwipeyCards, {
    userSwipeyCardsMap: dashboard.userSwipeyCardsConfig,
    ...offer,
    hasStreaks: abtests.streaks,
    hasCreditScore: reports.isEligibleForVelmorCreditScore === true,
  }).filter(({ isEnabled }) => isEnabled);
  const column = getOfferedDashboardCards(
    dashboard.userDashboardCardsConfig,
    abtests.userJourney,
  ).filter(({ isEnabled }) => isEnabled);

  const { useEquity } = useNetWorthTabStore.getState();
  const cardTypes = [...charts, ...column].map(({ cardType }) => cardType);
  // Which chart comes first can depend on whether the response contains a weekly replay. So this
  // loads the code of both possible first charts.
  const inFront = [true, false].map((hasReplay) =>
    getActiveCardIndex(
      charts.map(({ cardType }) => cardType),
      {
        hasStreaks: abtests.streaks,
        streakCompletedDate: dismissables.streakCompletedDate,
        currentSwipeyCardIndex: dashboard.currentSwipeyCardIndex,
        hasReplay,
      },
    ),
  );
  // Ignores failures, because the dashboard loads the same data and code again and reports errors
  // itself.
  return Promise.allSettled([
    executeGraphQLQuery(
      DashboardQueryDocument,
      getDashboardQueryVariables(cardTypes, { useEquity, finEdContent }),
    ),
    ...charts
      .filter((_, index) => inFront.includes(index))
      .map(({ getComponent }) => getComponent.preload()),
    column.find(({ hasRendered }) => hasRendered !== false)?.renderItem.preload(),
  ]);
}

/**
 * Requests the dashboard's first content before it opens. The dashboard sends the same queries, so
 * it finds the responses in the cache, or waits for the same requests.
 */
export async function requestDashboard(): Promise<void> {
  const found = loadCardAvailability();
  const last = toCardAvailability((await waitForHydration(useLastVariantsStore)).slugs);
  // Does not wait for the current variants of the experiments, because they rarely change. If one
  // has changed, the code below requests the cards again.
  const guessed = last && requestCards(last);
  const offer = await found;
  if (offer) await (equalByValue(last, offer) ? guessed : requestCards(offer));
}
