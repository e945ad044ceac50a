interface HandledAction<Payload> {
  type: string;
  payload: Payload;
  /** Set when the payload is a failure. */
  error?: boolean;
}

// `never` lets every handler name the payload that its own action carries.
export type ActionHandlers<State> = Readonly<
  Record<string, (state: State, action: HandledAction<never>) => State>
>;

/** Makes the compiler check a slice's handlers; at run time it does nothing. */
export const validateActions = <State>(handlers: ActionHandlers<State>): ActionHandlers<State> =>
  handlers;
