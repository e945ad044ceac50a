/** Suggests a goal by what a user once said to be saving for. */
export interface GoalTemplate {
  name?: string | null | undefined;
  icon?: string | null | undefined;
}
