import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, type ComponentType } from 'react';
import { BackHandler, Text } from 'react-native';
import { Route } from '~/navigation/helpers/Route';
import { useAppNavigation } from '~/navigation/helpers/useAppNavigation';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useHYSAOnboarding } from '~/screens/HYSA/Opening/HYSAOnboardingProvider';
import {
  saveNewGoal,
  type SavedGoal,
} from '~/screens/FinancialGoals/SavingsOnboarding/saving/saveNewGoal';
import { buildAutomatedSavingsState } from '~/screens/FinancialGoals/SavingsOnboarding/setupState';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { HYSAOnboardingNavigator } from '../savingsAccount/HYSAOnboardingNavigator';
import { HYSAWithdrawalNavigator } from '../savingsAccount/HYSAWithdrawalNavigator';
import { ModalFinancialGoalsSetupNavigator } from './FinancialGoalsSetupNavigator';
import { FinancialGoalsTransferNavigator } from './FinancialGoalsTransferNavigator';

// The questions of both set-ups are one step here.
jest.mock('~/screens/FinancialGoals/SavingsOnboarding/routes/stepRoutes', () => ({
  ChooseGoalTemplateScreen: () => <MockGoalTerms />,
}));
jest.mock('~/screens/HYSA/Positioning/HYSAVaporTest', () => ({
  HYSAVaporTest: () => <MockAccountTerms />,
}));
jest.mock('~/screens/FinancialGoals/SavingsOnboarding/saving/saveNewGoal');

function MockGoalTerms() {
  const navigation = useAppNavigation();
  const currentState = {
    creationModeDetail: { creationMode: 'create', goalTemplate: { id: 3, name: 'Vacation' } },
    step: 9,
    ...buildAutomatedSavingsState(),
  } as const;
  return (
    <Text
      onPress={() =>
        navigation.navigate(Route.FinancialGoalsOnboarding_FirstMilestoneUnlocked, { currentState })
      }
    >
      Agree
    </Text>
  );
}

function MockAccountTerms() {
  const navigation = useAppNavigation();
  const { updateData } = useHYSAOnboarding();
  const agree = () => {
    updateData({ sourceAccountId: 'checking', initialFundingAmountCents: 500 });
    navigation.navigate(Route.HYSAOnboarding_CreatingSavingsPlan);
  };
  return <Text onPress={agree}>Agree</Text>;
}

/** A screen's code is compiled when it first opens. */
const PATIENT = { timeout: 30_000 };

const listeners: (() => boolean | null | undefined)[] = [];

beforeEach(() => {
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    const handle = listener as (typeof listeners)[number];
    listeners.push(handle);
    return { remove: () => void listeners.splice(listeners.indexOf(handle), 1) };
  });
});

/** As Android does it: the latest listener first, until one has dealt with it. */
const pressBack = () => act(async () => listeners.toReversed().some((listener) => listener()));

const institution = {
  __typename: 'Institution',
  id: 'bank',
  name: 'Harbor',
  icon_url: null,
  light_color: null,
  primary_color: null,
  short_name: null,
};
const account = {
  __typename: 'Account',
  id: 'savings',
  name: 'Savings',
  number: '1234',
  displayedBalance: 9000,
  available_balance: 9000,
  financialGoal: null,
  savingsPlan: {
    __typename: 'SavingsPlan',
    id: 'plan',
    paused: false,
    sumOfPendingDeposits: 0,
    sourceAccount: {
      __typename: 'Account',
      id: 'checking',
      name: 'Checking',
      number: '4821',
      available_balance: 100,
      displayedBalance: 100,
      institution,
    },
  },
};
const viewer = {
  __typename: 'User',
  id: 'me',
  hysa: { __typename: 'HYSA', manualWithdrawalMinCents: 500, manualWithdrawalMaxCents: 500_000 },
  financialGoalFeature: {
    __typename: 'FinancialGoalFeature',
    estimatedWithdrawalAvailabilityDate: {
      __typename: 'WithdrawalAvailabilityEstimate',
      date: '2027-01-05',
    },
    isInWithdrawalBalanceImprovementsExperiment: false,
  },
};
const sent = {
  withdrawFromSavingsPlan: {
    __typename: 'SavingsTransferPayload',
    clientMutationId: 'key',
    isRepeat: false,
    savingsPlan: null,
    transaction: {
      __typename: 'Transaction',
      id: 'row',
      _id: '1',
      estimatedArrivalDate: '2027-01-05',
    },
  },
};

/** Opens the flow over another page, so that there is somewhere to go back to. */
function over(Flow: ComponentType<never>) {
  return function Host({ route, navigation }: ScreenProps) {
    const isFlow = Boolean(route.params && 'isFlow' in route.params);
    useEffect(() => {
      if (!isFlow)
        navigation.dispatch({
          type: 'PUSH',
          payload: { name: route.name, params: { ...route.params, isFlow: true } },
        });
    }, [isFlow, navigation, route]);
    const Content = Flow as ComponentType<object>;
    return isFlow ? <Content {...{ route, navigation }} /> : <Text>The page below</Text>;
  };
}

test.each([
  [
    'a goal',
    FinancialGoalsTransferNavigator,
    { type: 'withdraw', accountId: 'savings' },
    /^Your money should arrive/,
  ],
  [
    'the savings account',
    HYSAWithdrawalNavigator,
    { accountNodeId: 'savings' },
    'Your Funds Are On The Way',
  ],
])(
  'withdrawing from %s: back waits for the answer, and never finds the filled form',
  async (_, Flow, params, confirmation) => {
    const { promise: answer, resolve } = Promise.withResolvers<object>();
    const api: ApiAnswers = {
      GoalWithdrawalScreen: { viewer, account },
      HYSAWithdrawalAmountScreen: { viewer, account },
      WithdrawFromSavingsPlan: () => answer,
    };
    const { service } = await renderScreen(over(Flow), { route: Route.AppModal_Main, params, api });
    await fireEvent.changeText(await screen.findByPlaceholderText(/^\$0/, {}, PATIENT), '$40.00');
    await fireEvent.press(screen.getByText('Transfer'));

    await pressBack();
    expect(screen.getByPlaceholderText(/^\$0/)).toBeTruthy();

    await act(async () => resolve(sent));
    await screen.findByText(confirmation, {}, PATIENT);
    await pressBack();
    expect(screen.queryByPlaceholderText(/^\$0/, { includeHiddenElements: true })).toBeNull();
    expect(screen.getByText('The page below')).toBeTruthy();
    expect(service.requestsOf('WithdrawFromSavingsPlan')).toHaveLength(1);
  },
  90_000,
);

test.each([
  [
    'a goal',
    ModalFinancialGoalsSetupNavigator,
    { mode: 'createNewGoal', entryPoint: 'Debug' },
    'Finalizing your goal',
    'First milestone unlocked!',
  ],
  [
    'the savings account',
    HYSAOnboardingNavigator,
    { cohort: 'any' },
    'Creating your account',
    'Congrats there!',
  ],
])(
  'making %s: back waits for the answer, and never finds the terms',
  async (_, Flow, params, waiting, confirmation) => {
    const { promise: answer, resolve } = Promise.withResolvers<void>();
    jest.mocked(saveNewGoal).mockReturnValue(answer.then(() => ({ isRepeat: false }) as SavedGoal));
    const created = {
      createHYSA: {
        __typename: 'CreateHYSAPayload',
        isRepeat: false,
        savingsPlan: { __typename: 'SavingsPlan', id: 'plan' },
      },
    };
    await renderScreen(over(Flow), {
      route: Route.AppModal_Main,
      params,
      api: { CreateHYSA: () => answer.then(() => created) },
    });
    await fireEvent.press(await screen.findByText('Agree', {}, PATIENT));
    await screen.findByText(waiting, {}, PATIENT);

    await pressBack();
    expect(screen.getByText(waiting)).toBeTruthy();

    await act(async () => resolve());
    await screen.findByText(confirmation, {}, PATIENT);
    await pressBack();
    expect(screen.queryByText('Agree', { includeHiddenElements: true })).toBeNull();
  },
  90_000,
);
