/*
 * Holds the content of the steps that introduce the goals feature, in display order, as two lists:
 * a standard one and one that opens with bonuses. The second list is derived from the first, so an
 * edit to a shared step shows up in both.
 */
import type { ReactNode } from 'react';
import { BONUSES_ONBOARDING_TITLE } from '~/models/goals/financialGoalFeatureName';
import { BonusesAnimation } from '../pictures/animations';
import {
  GreatPlaceToStartPicture,
  MilestonesPicture,
  PlanYourFuturePicture,
  SmartTransferPicture,
} from '../pictures/illustrations';

export interface FeatureActivationStep {
  media: ReactNode;
  /**
   * May contain a newline, which fixes where the heading breaks.
   */
  title: string;
  /**
   * Empty for the bonuses step, so a consumer has to cope with a step without a description.
   */
  description: string;
  screenEventProperty: string;
}

export const featureActivationSteps: FeatureActivationStep[] = [
  {
    media: <PlanYourFuturePicture />,
    title: 'Plan your future with\nFinancial Goals',
    description: 'Track your progress over time and always know what’s next.',
    screenEventProperty: 'Track',
  },
  {
    media: <GreatPlaceToStartPicture />,
    title: 'A plan you can stick with',
    description: 'Set a reasonable target date based on how much you save each month.',
    screenEventProperty: 'Calculator',
  },
  {
    media: <MilestonesPicture />,
    title: 'Celebrate progress with\nmilestones',
    description: 'Break down your goals into smaller milestones that celebrate success.',
    screenEventProperty: 'Milestones',
  },
  {
    media: <SmartTransferPicture />,
    title: 'Savings you can set\nand forget',
    description: 'We’ll make the transfers for you, so you never have to think about saving.',
    screenEventProperty: 'Save',
  },
];

/**
 * The bonuses step replaces the first standard step instead of being added: slice(1) drops "Plan
 * your future", and 1 + 3 steps make four again. Reordering the standard list changes which step
 * is dropped.
 */
export const featureActivationStepsWithBonuses: FeatureActivationStep[] = [
  {
    media: <BonusesAnimation flex={1} />,
    title: BONUSES_ONBOARDING_TITLE,
    description: '',
    screenEventProperty: 'Bonuses',
  },
  ...featureActivationSteps.slice(1),
];
