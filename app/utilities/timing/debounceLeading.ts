/**
 * Runs a call only when none came in the time before it. The others get the answer of the one that
 * ran: a double tap is one tap.
 */
export function debounceLeading<Args extends unknown[], Answer>(
  run: (...args: Args) => Answer,
  waitMs: number,
): (...args: Args) => Answer {
  let last: { calledAt: number; answer: Answer } | undefined;
  return (...args) => {
    const calledAt = Date.now();
    const answer = last && calledAt - last.calledAt < waitMs ? last.answer : run(...args);
    last = { calledAt, answer };
    return answer;
  };
}
