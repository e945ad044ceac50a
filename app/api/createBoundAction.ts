import { bindActionCreator } from '~/state/store/bindActionCreator';

export interface BoundAction<Payload = unknown> {
  type: string;
  payload: Payload;
  /** Set when the payload is the error that a pending payload ended with. */
  error?: boolean;
}

type Dispatched<Payload> =
  Payload extends Promise<infer Settled> ? Promise<BoundAction<Settled>> : BoundAction<Payload>;

/**
 * An action creator that dispatches what it creates. A pending payload reaches the reducers once
 * it has settled.
 */
export function createBoundAction<Payload = void>(
  type: string,
): (payload: Payload) => BoundAction<Payload>;
export function createBoundAction<Args extends unknown[], Payload>(
  type: string,
  createPayload: (...args: Args) => Payload,
): (...args: Args) => Dispatched<Payload>;
export function createBoundAction(
  type: string,
  createPayload: (...args: never[]) => unknown = (first?: unknown) => first,
): unknown {
  return bindActionCreator((...args: never[]) => ({ type, payload: createPayload(...args) }));
}
