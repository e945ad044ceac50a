/*
 * Provides groups of debug buttons that open modals and flows. Each group hands Shortcuts a map
 * from label to opener, and Shortcuts turns the entries into buttons. The openers are single
 * openModal calls, except for the watchlist one, which has to leave the debug menu before it
 * navigates.
 */
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { navigateToWatchListOnboarding } from '~/navigation/helpers/watchlist/navigateToWatchListOnboarding';
import { DebugActionButton, DebugActions } from '../blocks/DebugActionButton';
import { leaveMenu } from '../blocks/leaveMenu';

/**
 * The label is both the button's text and its React key, so it must be unique within a group.
 * Buttons appear in the order in which the entries are written, as object keys keep their
 * insertion order unless they look like integers. The opener's promise is not passed on, so
 * nothing here reacts to its outcome.
 */
const Shortcuts = ({ to }: { to: Record<string, () => Promise<void>> }) => (
  <DebugActions>
    {Object.entries(to).map(([label, open]) => (
      <DebugActionButton key={label} label={label} onPress={() => void open()} />
    ))}
  </DebugActions>
);

/**
 * The last two entries start the same modal at a given screen through initialRouteName, so the
 * no-offers and error screens can be viewed without going through the flow to reach them.
 */
export const VelmorLoansActions = () => (
  <Shortcuts
    to={{
      'Enter Velmor Loans Flow': () => openModal(Route.AppModal_VelmorLoans, {}),
      'Open Velmor Loans No Offers Screen': () =>
        openModal(Route.AppModal_VelmorLoans, { initialRouteName: Route.VelmorLoans_NoOffers }),
      'Open Velmor Loans Error Screen': () =>
        openModal(Route.AppModal_VelmorLoans, { initialRouteName: Route.VelmorLoans_Error }),
    }}
  />
);

export const BudgetsActions = () => (
  <Shortcuts
    to={{
      'Open Savings in Budgets Navigator': () =>
        openModal(Route.AppModal_Budget_SavingsInBudgets_Debug_ActivationEntry),
      'Savings: Past Month Summary Card': () =>
        openModal(Route.AppModal_Budget_SavingsInBudgets_Debug_PastMonthSummaryCard),
      'Open Savings Target Tile': () => openModal(Route.AppModal_Budget_SavingsTargetTile_Debug),
      'Open Past Month Savings Tile': () =>
        openModal(Route.AppModal_Budget_PastMonthSavingsTile_Debug),
    }}
  />
);

/**
 * The caller decides on the conversion screen, and it is passed on to the watchlist onboarding
 * unchanged.
 */
export const WatchListActions = ({ conversionScreen }: { conversionScreen: Route }) => (
  <Shortcuts
    to={{
      'Open Watchlist Onboarding': async () => {
        // Closes the debug menu first, because the watchlist onboarding opens in the home stack
        // behind it.
        await leaveMenu();
        await navigateToWatchListOnboarding({ conversionScreen });
      },
    }}
  />
);

export const FinancialImprovementSurveyActions = () => (
  <Shortcuts
    to={{
      'Open Financial Improvement Survey Card': () =>
        openModal(Route.AppModal_FinancialImprovementSurvey_DebugCard),
    }}
  />
);

/**
 * Shared by the two Trellis entries, so that both modals receive the same set of query parameters.
 */
const queryParams = { external_partner_id: '', utm_content: '', utm_medium: '', utm_source: '' };

export const PartnershipActions = () => (
  <Shortcuts
    to={{
      'Credit Card Quiz / Bank Rate': () => openModal(Route.AppModal_CreditCardQuiz),
      Trellis: () => openModal(Route.AppModal_Trellis, { queryParams }),
      'Trellis Intro': () => openModal(Route.AppModal_TrellisOfferIntro, { queryParams }),
      Insurify: () => openModal(Route.AppModal_Insurify, {}),
      Arbor: () => openModal(Route.AppModal_Arbor, {}),
      'Open Partnership Offers Modal': () => openModal(Route.AppModal_PartnershipOffers),
      // Opens the general bill negotiation route and selects Goodbill through the mode, unlike the
      // partners above that have a route under their own name.
      Goodbill: () => openModal(Route.AppModal_BillNegotiation, { mode: 'goodbill' }),
    }}
  />
);

export const ExampleActions = () => (
  <Shortcuts
    to={{
      'Open Widget Carousel': () => openModal(Route.AppModal_Carousel_Debug),
      'Open VGS SSN Example': () => openModal(Route.AppModal_VgsInputExample_Debug),
    }}
  />
);
