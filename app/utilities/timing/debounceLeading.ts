/**
 * Runs a call only if there was none in the last `waitMs`. Otherwise, returns the result of the
 * call that ran, so that a double tap counts as one tap.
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
