/*
 * Provides hooks that return functions for opening a category's screen or the list of all content.
 * The hooks must run while a component renders; the returned functions navigate later, for example
 * on a press.
 */
import type { FinEdCategory, FinEdContentType } from '~/models/learning/vocabulary';
import { Route } from '~/navigation/helpers/Route';
import { useAppNavigation } from '~/navigation/helpers/useAppNavigation';

const ROUTES = {
  budgeting: Route.Learning_Budgeting,
  credit: Route.Learning_Credit,
  debt: Route.Learning_Debt,
  investing: Route.Learning_Investing,
} as const;

export function useNavigateToCategoryL2(category: FinEdCategory): () => void {
  const navigation = useAppNavigation();
  return () => navigation.navigate(ROUTES[category]);
}

/**
 * The default `{}` allows a call without arguments, which opens the list unfiltered.
 */
export function useNavigateToAllContentL2({
  initialFilter,
}: { initialFilter?: FinEdContentType } = {}): () => void {
  const navigation = useAppNavigation();
  return () => navigation.navigate(Route.Learning_AllContent, { initialFilter });
}
