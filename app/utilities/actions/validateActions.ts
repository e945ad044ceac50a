interface HandledAction<Payload> {
  type: string;
  payload: Payload;
  /** True if the payload is an error. */
  error?: boolean;
}

// `never` lets each handler declare the type of its own action's payload.
export type ActionHandlers<State> = Readonly<
  Record<string, (state: State, action: HandledAction<never>) => State>
>;

/** Lets the compiler check the handlers of a state slice. Does nothing at runtime. */
export const validateActions = <State>(handlers: ActionHandlers<State>): ActionHandlers<State> =>
  handlers;
