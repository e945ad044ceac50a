import { useEffect, useReducer, type ComponentType } from 'react';
import { logger } from '~/utilities/logger/logger';

/**
 * A component whose code is loaded when it is first drawn, and kept. Until then it draws nothing.
 *
 * React's own lazy components would do, were it not that React holds back what a loading boundary
 * uncovers for up to 300 ms, which makes icons blink, and that one failed download is final.
 */
export function drawOnDemand<Props extends object>(
  load: () => ComponentType<Props> | Promise<ComponentType<Props>>,
): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined;
  let loading: Promise<void> | undefined;

  const start = () => {
    const result = load();
    if (!(result instanceof Promise)) {
      Loaded = result;
      return;
    }
    loading = result
      .then((component) => {
        Loaded = component;
      })
      .catch((error: unknown) => {
        // A missing decoration must not take the screen with it; who draws it next tries again.
        logger.error('A drawing could not be loaded', { error });
      })
      .finally(() => {
        loading = undefined;
      });
  };

  return function OnDemand(props: Props) {
    const [, drawAgain] = useReducer((count: number) => count + 1, 0);
    if (!Loaded && !loading) start();
    const pending = loading;

    useEffect(() => {
      let isShown = true;
      void pending?.then(() => {
        if (isShown && Loaded) drawAgain();
      });
      return () => {
        isShown = false;
      };
    }, [pending]);

    return Loaded ? <Loaded {...props} /> : null;
  };
}
