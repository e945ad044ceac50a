/** What links call a goal, and the name under which its page is found. */
export const GoalKeyToEnumMap: ReadonlyMap<string, string> = new Map([
  ['lower', 'lower'],
  ['cancel', 'CANCEL_SUBSCRIPTIONS'],
  ['save', 'savings'],
  ['budget', 'STICK_TO_A_BUDGET'],
  ['credit', 'IMPROVE_CREDIT'],
  ['debt', 'PAY_DOWN_DEBT'],
]);
