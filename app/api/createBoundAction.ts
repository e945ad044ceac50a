import { bindActionCreator } from '~/state/store/bindActionCreator';

export interface BoundAction<Payload = unknown> {
  type: string;
  payload: Payload;
  /** Set if the payload was a promise that failed. `payload` then contains the error. */
  error?: boolean;
}

type Dispatched<Payload> =
  Payload extends Promise<infer Settled> ? Promise<BoundAction<Settled>> : BoundAction<Payload>;

/**
 * Creates an action creator that also dispatches its actions. If the payload is a promise, the
 * reducers receive its result.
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
