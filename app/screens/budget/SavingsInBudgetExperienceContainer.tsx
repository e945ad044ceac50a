/*
 * Connects the budget screen to its month, its data and the navigation header. The month from
 * `useBudgetMonth` drives the query, and the loaded plan decides between the budget, the empty
 * state and the loader. The month selector stays visible while a month loads, so the user can keep
 * moving.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { Box, ScreenLoader, ScrollBox } from '~/component-library';
import { useBudgetMonth } from '~/components/budget/useBudgetMonth';
import { type SetNavigationOptions, useHeaderOptions } from '~/components/header/useHeaderOptions';
import { isBudgetSetUp as budgetPlanActive } from '~/models/budget/isBudgetSetUp';
import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';
import { BudgetExperienceOverflowButton } from './BudgetExperienceOverflowButton';
import { BudgetMonth } from './BudgetMonth';
import { BudgetsExperienceEmptyState } from './BudgetsExperienceEmptyState';
import { HeaderTimePeriodSelector } from './HeaderTimePeriodSelector';
import { containerL2StyleConfig } from './styleConfigs';
import { useBudgetExperienceQuery } from './useBudgetExperienceQuery';
import { useTrackBudgetPlanV2Viewed } from './useTrackBudgetPlanV2Viewed';

interface Props {
  setNavigationOptions: SetNavigationOptions;
}

/** Compares the earnings, bills and spending of one month with the budget plan. */
export function SavingsInBudgetExperienceContainer({ setNavigationOptions }: Props) {
  const month = useBudgetMonth();
  const { timePeriod, setTimePeriod } = useTimePeriod();
  const { viewer, startDate } = useBudgetExperienceQuery(month);
  const isFocused = useIsFocused();
  const isActive = budgetPlanActive(viewer?.budgetExperienceBudgetPlan);
  // The menu button stays in the header while a month is loading and disappears once the loaded
  // month turns out to have no active plan.
  const hasMenu = !viewer || isActive;

  useTrackBudgetPlanV2Viewed({ fragment: viewer, monthOfInterest: month.interval });

  // The screens that open from here show the period from `useTimePeriod`, so it must match this
  // screen's month.
  const isShared = timePeriod.interval.equals(month.interval);
  // A covered screen must not write its month, or it would overwrite a period chosen on the page
  // above it. Comparing the intervals ends the cycle: once the stored period matches, the effect
  // does nothing.
  useEffect(() => {
    if (isFocused && !isShared) setTimePeriod(month);
  }, [isFocused, isShared, month, setTimePeriod]);

  // The memo keeps the same options object until `hasMenu` changes, so other renders do not hand
  // new options to the header.
  useHeaderOptions(
    setNavigationOptions,
    useMemo(
      () => ({ headerRight: () => hasMenu && <BudgetExperienceOverflowButton /> }),
      [hasMenu],
    ),
  );

  return (
    <Box flex={1} backgroundColor={containerL2StyleConfig.boxBackgroundColor}>
      <HeaderTimePeriodSelector startDate={startDate} />
      {viewer ? (
        <ScrollBox flex={1}>
          <Box p={2} pb={6} gap={3}>
            {isActive ? <BudgetMonth viewer={viewer} /> : <BudgetsExperienceEmptyState />}
          </Box>
        </ScrollBox>
      ) : (
        <ScreenLoader loading />
      )}
    </Box>
  );
}
