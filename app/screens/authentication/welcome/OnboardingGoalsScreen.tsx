/*
 * Asks for the user's top financial goals, which come from a query, and keeps the choice in the
 * Redux store. A press goes from the selector through `toggle` to the store, and the new state
 * comes back as the selected options. Continue needs at least one goal, and its next step depends
 * on whether savings is among them.
 */
import { useMemo } from 'react';
import { Box, ScreenTitle, Spinner } from '~/component-library';
import { useAuthUtils } from '~/components/authentication/useAuthUtils';
import { useQuery } from '~/graphql/useQuery';
import { goalToggled } from '~/state/slices/goals/goalsReducer';
import { getStore } from '~/state/store/getStore';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { ONBOARDING_GOALS_QUERY } from '~/components/onboarding/onboardingQueries';
import { OnboardingMultiOptionSelector } from '~/components/onboarding/OnboardingMultiOptionSelector';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { getGoalOptions } from './getGoalOptions';

export function OnboardingGoalsScreen() {
  const { handleChooseGoal, handleChooseSavingsGoal } = useAuthUtils();
  const [{ data }] = useQuery({ query: ONBOARDING_GOALS_QUERY, variables: {}, isEssential: true });
  // An object and not a list: its `savings` key selects the handler for Continue, while the `id`
  // of each value marks the selected option.
  const chosenGoals = useRedux((state) => state.goals.chosenGoals);
  const goals = data?.goals;
  // Offers only goals without a parent; `== null` covers both null and undefined. The list is
  // empty until the data arrives, and the spinner shows for as long as it is empty.
  const options = useMemo(
    () => getGoalOptions((goals ?? []).filter(({ parentGoalId }) => parentGoalId == null)),
    [goals],
  );

  const toggle = (id: string) => {
    // The selector reports only an id, but the store needs the whole goal. An id that is not in
    // the loaded data is logged and changes nothing.
    const goal = goals?.find((offered) => offered.id === id);
    if (goal) getStore().dispatch(goalToggled({ goal }));
    else logger.warn('Invalid goal selection', { goalId: id, options });
  };

  return (
    <AuthenticationPage
      footerButton={
        <OnboardingFooterButton
          label="Continue"
          isDisabled={Object.keys(chosenGoals).length === 0}
          onPress={
            Object.hasOwn(chosenGoals, 'savings') ? handleChooseSavingsGoal : handleChooseGoal
          }
        />
      }
    >
      <ScreenTitle align="left" title="What are your top financial goals?" />
      {options.length === 0 && (
        <Box mt={4} alignItems="center">
          <Spinner />
        </Box>
      )}
      <OnboardingMultiOptionSelector
        options={options}
        selectedOptions={new Set(Object.values(chosenGoals).map(({ id }) => id))}
        onSelect={toggle}
      />
    </AuthenticationPage>
  );
}
