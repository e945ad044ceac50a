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

/** What the cache knows will do: the screen itself asks for news. */
const findAnswer = async <Data>(query: DocumentInput<Data, object>) =>
  (await pipe(getClient().query(query, {}), take(1), toPromise)).data;

/** Nothing unless each experiment has its variant, by whose slug it is told. */
function toOffer(slugs: Record<string, string | undefined>) {
  const { 'spend-monitor-activation': spendMonitor, 'cash-management': cashManagement } = slugs;
  if (!spendMonitor || !cashManagement) return undefined;
  return {
    hasSpendLimit: getSpendMonitorActivation(spendMonitor).inAnyActivationCohort,
    hasCashManagement: isOfferedCashManagement(cashManagement),
  };
}

async function findOffer() {
  const [spendMonitor, cashManagement] = await Promise.all([
    findAnswer(SimpleSpendMonitorActivationCohortDocument),
    findAnswer(CashManagementCohortDocument),
  ]);
  return toOffer({
    'spend-monitor-activation': spendMonitor?.viewer?.ssmActivationCohort.slug,
    'cash-management': cashManagement?.viewer?.cashManagementCohort.slug,
  });
}

/** Settles once the cards in sight have their answer and their code. */
function requestCards(offer: NonNullable<ReturnType<typeof toOffer>>) {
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
  // Whether there is a replay comes with the answer, and the code is asked for with the question.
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
  // The dashboard asks for the code again, and reports it, when this fails.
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
 * Asks for what the dashboard shows first, as the dashboard itself will: it finds the answers in the
 * cache, or joins the wait.
 */
export async function requestDashboard(): Promise<void> {
  const found = findOffer();
  const last = toOffer((await waitForHydration(useLastVariantsStore)).slugs);
  // It hardly ever changes, so the cards are asked for as if it had not.
  const guessed = last && requestCards(last);
  const offer = await found;
  if (offer) await (equalByValue(last, offer) ? guessed : requestCards(offer));
}
