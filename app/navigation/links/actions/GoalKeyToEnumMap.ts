/** Maps the name of a goal in a link to the goal's key in `GOALS`. */
export const GoalKeyToEnumMap: ReadonlyMap<string, string> = new Map([
  ['lower', 'lower'],
  ['cancel', 'CANCEL_SUBSCRIPTIONS'],
  ['save', 'savings'],
  ['budget', 'STICK_TO_A_BUDGET'],
  ['credit', 'IMPROVE_CREDIT'],
  ['debt', 'PAY_DOWN_DEBT'],
]);
