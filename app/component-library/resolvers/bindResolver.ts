type Method<Context> = (this: Context, ...args: never[]) => unknown;
type Bound<M> = M extends (this: never, ...args: infer Args) => infer Result
  ? (...args: Args) => Result
  : never;

/**
 * Binds `resolve` and `methods` to a theme, so that callers can write `theme.color(name)` and
 * `theme.color.fade(name, ratio)`.
 */
export function bindResolver<
  Context,
  Resolve extends Method<Context>,
  Methods extends Record<string, Method<Context>>,
>(
  theme: Context,
  resolve: Resolve,
  methods: Methods,
): Bound<Resolve> & { [Name in keyof Methods]: Bound<Methods[Name]> } {
  const bound = Object.entries(methods).map(([name, method]) => [name, method.bind(theme)]);
  return Object.assign(resolve.bind(theme), Object.fromEntries(bound));
}
