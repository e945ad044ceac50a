/**
 * The kind of savings goal that the user selected during onboarding. The transaction list suggests
 * this kind.
 */
export interface GoalTemplate {
  name?: string | null | undefined;
  icon?: string | null | undefined;
}
