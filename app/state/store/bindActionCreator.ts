import { dispatch } from './dispatch';

type Dispatched<Created> = Created extends (...args: never[]) => infer Result ? Result : Created;

/** Returns a function that creates an action or a thunk and dispatches it. */
export const bindActionCreator =
  <Args extends readonly unknown[], Created>(create: (...args: Args) => Created) =>
  (...args: Args): Dispatched<Created> =>
    dispatch(create(...args) as never) as Dispatched<Created>;
