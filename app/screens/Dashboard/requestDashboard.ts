/*
 * Gets the dashboard's data and code under way early. Two cohort answers are read first, because
 * together with the store they decide which charts are offered. The enabled charts and column
 * cards then give the card types for the dashboard query, and the same two lists choose which
 * components to preload. The work runs unawaited, so the caller of requestDashboard gets no result
 * and no signal that it has ended.
 */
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
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';

/** What the cache knows will do: the screen itself asks for news. */
const findAnswer = async <Data>(query: DocumentInput<Data, object>) =>
  (await pipe(getClient().query(query, {}), take(1), toPromise)).data;

async function request(): Promise<void> {
  // Both questions start together, so the wait is only as long as the slower one. Each takes the
  // first result and then ends its subscription.
  const [spendMonitor, cashManagement] = await Promise.all([
    findAnswer(SimpleSpendMonitorActivationCohortDocument),
    findAnswer(CashManagementCohortDocument),
  ]);
  // The offered cards can't be worked out from half the answers, so a result without data or
  // without a viewer ends the request here.
  if (!spendMonitor?.viewer || !cashManagement?.viewer) return;

  // Read after the wait, so that the cards follow the store as it is now and not as it was when
  // the request began.
  const { abtests, dashboard, dismissables, finEdContent, reports } = getStore().getState();
  const { slug } = spendMonitor.viewer.ssmActivationCohort;
  // Credit score eligibility must be exactly true: null or undefined counts as not eligible.
  const charts = getOfferedChartCards(systemSwipeyCards, {
    userSwipeyCardsMap: dashboard.userSwipeyCardsConfig,
    hasSpendLimit: getSpendMonitorActivation(slug).inAnyActivationCohort,
    hasStreaks: abtests.streaks,
    hasCreditScore: reports.isEligibleForVelmorCreditScore === true,
    hasCashManagement: isOfferedCashManagement(cashManagement.viewer.cashManagementCohort.slug),
  }).filter(({ isEnabled }) => isEnabled);
  const column = getOfferedDashboardCards(
    dashboard.userDashboardCardsConfig,
    abtests.userJourney,
  ).filter(({ isEnabled }) => isEnabled);

  const { useEquity } = useNetWorthTabStore.getState();
  // The query covers the enabled cards only, charts first and then the column.
  const cardTypes = [...charts, ...column].map(({ cardType }) => cardType);
  void executeGraphQLQuery(
    DashboardQueryDocument,
    getDashboardQueryVariables(cardTypes, { useEquity, finEdContent }),
  );

  // The index counts within the filtered charts, so it must be used on this same list. With no
  // chart at that place, or no column card to draw, the optional chaining gives undefined, which
  // allSettled accepts. A column card passes unless its hasRendered is exactly false, so a missing
  // value is enough.
  const inFront = getActiveCardIndex(
    charts.map(({ cardType }) => cardType),
    {
      hasStreaks: abtests.streaks,
      streakCompletedDate: dismissables.streakCompletedDate,
      currentSwipeyCardIndex: dashboard.currentSwipeyCardIndex,
    },
  );
  // The dashboard asks for the code again, and reports it, when this fails.
  void Promise.allSettled([
    charts[inFront]?.getComponent.preload(),
    column.find(({ hasRendered }) => hasRendered !== false)?.renderItem.preload(),
  ]);
}

/**
 * Asks for what the dashboard shows first, as the dashboard itself will: it finds the answers in the
 * cache, or joins the wait.
 */
export const requestDashboard = (): void => void request();
