/**
 * Skips a call that follows the previous one within `waitMs`, so that a double tap counts as one
 * tap. A skipped call returns the previous result.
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
