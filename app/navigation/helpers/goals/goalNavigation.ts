import { navigateRoot } from '../navigate';
import { openModal } from '../openModal';
import { Route } from '../Route';

export const navigateToGoalsRoot = (entryPoint: string): Promise<void> =>
  navigateRoot(Route.Home_Goals, { entryPoint });

export const navigateToCreateNewGoal = (entryPoint: string): Promise<void> =>
  openModal(Route.AppModal_FinancialGoalsGoalSetup, { entryPoint, mode: 'createNewGoal' });

export const navigateToGoalsActivation = ({ entryPoint }: { entryPoint: string }): Promise<void> =>
  openModal(Route.AppModal_FinancialGoalsGoalSetup, { entryPoint, mode: 'featureActivation' });
