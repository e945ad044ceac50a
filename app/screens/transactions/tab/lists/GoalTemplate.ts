/**
 * The kind of goal that the user once said they are saving for. Determines which goal is suggested.
 */
export interface GoalTemplate {
  name?: string | null | undefined;
  icon?: string | null | undefined;
}
