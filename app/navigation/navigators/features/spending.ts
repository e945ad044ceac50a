/*
 * Describes the spending routes and loads their screens when asked: the tab, the spend limit and
 * projection sheets, the category and tag lists, the insight lists and the quiz. The param types
 * and the `spending` map use the same route keys, the first at compile time and the second at run
 * time. Quiz steps are bundled by kind of question, so several loaders share a module and differ
 * only in the export they read. The other entries import the module of a single screen.
 */
import type { EnableProjectionEventProps } from '~/models/spending/ProjectionEventProps';
import { Route } from '~/navigation/helpers/Route';
import type { RefundSpend } from '~/screens/spending/insights/refunds/RefundSpend';
import type { RelativeTimePeriod, TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

/**
 * Adds to the `RouteParams` interface declared elsewhere, so these routes are typed together with
 * those of other features. The `import type` lines supply the shapes without creating a run-time
 * dependency on the screens.
 */
declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.Home_Spending]:
      | {
          /**
           * The only value accepted is `'summary'`; the ordinary state is expressed by leaving the
           * field out.
           */
          mode?: 'summary';
          /**
           * A `RelativeTimePeriod`, unlike the insight modals below, which require a `TimePeriod`.
           * A value typed for one is not automatically accepted by the other.
           */
          forTimeRange?: RelativeTimePeriod;
          /**
           * A new timestamp makes the tab apply `forTimeRange` again, in case the user has selected
           * another period since.
           */
          timestamp?: number;
        }
      | undefined;
    [Route.HomeStack_SpendToIncomeL2]: undefined;

    [Route.AppModal_EditSpendLimitSheet]: undefined;
    /**
     * The event props sit under one key instead of being spread over the params, so callers must
     * wrap the object. It is required, which means the modal cannot be opened without it.
     */
    [Route.AppModal_EnableSpendProjectionModal]: {
      enableProjectionEventProps: EnableProjectionEventProps;
    };
    [Route.AppModal_ProjectedSpendDetails]: undefined;
    [Route.AppModal_SpendProjectionUpcomingBills]: undefined;

    /**
     * The three summary modals require `openedFrom`, a free string, so the compiler insists on a
     * value but does not catch a misspelt one.
     */
    [Route.AppModal_CategorySummaryListModal]: { openedFrom: string };
    [Route.AppModal_TagsSummaryModal]: { openedFrom: string };
    [Route.AppModal_SectionedTagsSummaryModal]: { openedFrom: string };

    /**
     * The period has to be passed by the caller for each of the four lists here. None of them can
     * be opened in the expectation that a default period will be filled in.
     */
    [Route.AppModal_SpendingLargestTransactions]: { timePeriod: TimePeriod };
    [Route.AppModal_SpendingFrequentSpend]: { timePeriod: TimePeriod };
    [Route.AppModal_SpendingUncategorized]: { timePeriod: TimePeriod };
    [Route.AppModal_SpendingNoteworthy]: { timePeriod: TimePeriod };
    /**
     * Derived from the component's own props, so the params follow `RefundSpend` when its props
     * change.
     */
    [Route.AppModal_SpendingRefundSpend]: ParamsFrom<typeof RefundSpend>;

    [Route.SpendingQuiz]: undefined;
    [Route.SpendingQuiz_Intro]: undefined;
    [Route.SpendingQuiz_Question1]: undefined;
    [Route.SpendingQuiz_Question1FollowUp]: undefined;
    [Route.SpendingQuiz_Question2]: undefined;
    [Route.SpendingQuiz_Question2FollowUp]: undefined;
    [Route.SpendingQuiz_Question3]: undefined;
    [Route.SpendingQuiz_Question3FollowUp]: undefined;
    [Route.SpendingQuiz_Question4]: undefined;
    [Route.SpendingQuiz_Question4FollowUp]: undefined;
    [Route.SpendingQuiz_Question5]: undefined;
    [Route.SpendingQuiz_Results]: undefined;
  }
}

/**
 * Serves questions 1 and 3, while `choiceQuestions` serves 2 and 4. Moving a question to the other
 * module means changing its loader as well: for example, question 3 awaits this import and then
 * reads `SpendingQuizQuestion3`.
 */
const sliderQuestions = () => import('~/screens/spending/quiz/questions/sliderQuestions');
const choiceQuestions = () => import('~/screens/spending/quiz/questions/choiceQuestions');
/**
 * One module holds the follow-ups to questions 1 to 4, so the first follow-up shown loads them
 * all. Question 5 has no follow-up route.
 */
const followUps = () => import('~/screens/spending/quiz/followUps');

/**
 * Checked with `satisfies`, so a wrong key or an unsuitable loader is reported here while the
 * concrete component types stay available to readers of the map.
 */
export const spending = {
  [Route.Home_Spending]: async () =>
    (await import('~/screens/spending/overview/SpendingTab')).SpendingTab,
  [Route.HomeStack_SpendToIncomeL2]: async () =>
    (await import('~/screens/spending/toIncome/SpendToIncomeL2')).SpendToIncomeL2,

  [Route.AppModal_EditSpendLimitSheet]: async () =>
    (await import('~/screens/spending/limit/editor/EditSpendLimitModal')).EditSpendLimitModal,
  [Route.AppModal_EnableSpendProjectionModal]: async () =>
    (await import('~/screens/spending/limit/projection/EnableSpendProjectionModal'))
      .EnableSpendProjectionModal,
  [Route.AppModal_ProjectedSpendDetails]: async () =>
    (await import('~/screens/spending/limit/projection/ProjectedSpendDetailsScreen'))
      .ProjectedSpendDetailsScreen,
  [Route.AppModal_SpendProjectionUpcomingBills]: async () =>
    (await import('~/screens/spending/limit/projection/SpendProjectionUpcomingBills'))
      .SpendProjectionUpcomingBills,

  [Route.AppModal_CategorySummaryListModal]: async () =>
    (await import('~/screens/spending/breakdown/lists/CategorySummaryListModal'))
      .CategorySummaryListModal,
  [Route.AppModal_TagsSummaryModal]: async () =>
    (await import('~/screens/spending/breakdown/lists/TagsSummaryModal')).TagsSummaryModal,
  [Route.AppModal_SectionedTagsSummaryModal]: async () =>
    (await import('~/screens/spending/breakdown/lists/TagsSummaryModalSectioned'))
      .TagsSummaryModalSectioned,

  [Route.AppModal_SpendingLargestTransactions]: async () =>
    (await import('~/screens/spending/insights/lists/LargestTransactions')).LargestTransactions,
  [Route.AppModal_SpendingFrequentSpend]: async () =>
    (await import('~/screens/spending/insights/lists/FrequentSpend')).FrequentSpend,
  // The screen behind this route is called `NeedsCategorization`, so a search for the route's
  // wording will not find the component.
  [Route.AppModal_SpendingUncategorized]: async () =>
    (await import('~/screens/spending/insights/lists/NeedsCategorization')).NeedsCategorization,
  [Route.AppModal_SpendingNoteworthy]: async () =>
    (await import('~/screens/spending/insights/lists/Noteworthy')).Noteworthy,
  [Route.AppModal_SpendingRefundSpend]: async () =>
    (await import('~/screens/spending/insights/refunds/RefundSpend')).RefundSpend,

  [Route.SpendingQuiz]: async () =>
    (await import('../spending/SpendingQuizNavigator')).SpendingQuizNavigator,
  [Route.SpendingQuiz_Intro]: async () =>
    (await import('~/screens/spending/quiz/SpendingQuizIntro')).SpendingQuizIntro,
  [Route.SpendingQuiz_Question1]: async () => (await sliderQuestions()).SpendingQuizQuestion1,
  [Route.SpendingQuiz_Question1FollowUp]: async () =>
    (await followUps()).SpendingQuizQuestion1FollowUp,
  [Route.SpendingQuiz_Question2]: async () => (await choiceQuestions()).SpendingQuizQuestion2,
  [Route.SpendingQuiz_Question2FollowUp]: async () =>
    (await followUps()).SpendingQuizQuestion2FollowUp,
  [Route.SpendingQuiz_Question3]: async () => (await sliderQuestions()).SpendingQuizQuestion3,
  [Route.SpendingQuiz_Question3FollowUp]: async () =>
    (await followUps()).SpendingQuizQuestion3FollowUp,
  [Route.SpendingQuiz_Question4]: async () => (await choiceQuestions()).SpendingQuizQuestion4,
  [Route.SpendingQuiz_Question4FollowUp]: async () =>
    (await followUps()).SpendingQuizQuestion4FollowUp,
  // Imported directly, as the last question shares no module with the others.
  [Route.SpendingQuiz_Question5]: async () =>
    (await import('~/screens/spending/quiz/questions/SpendingQuizQuestion5')).SpendingQuizQuestion5,
  [Route.SpendingQuiz_Results]: async () =>
    (await import('~/screens/spending/quiz/results/SpendingQuizResults')).SpendingQuizResults,
} satisfies ScreenLoaders;
