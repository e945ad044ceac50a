import { useEffect, useReducer, type ComponentType } from 'react';
import { logger } from '~/utilities/logger/logger';

/**
 * Creates a component that loads its code when it first renders, and shows nothing until then.
 * React's `lazy` would show icons up to 300 ms later and never retry a failed download.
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
        // Only logs the error, because a missing drawing must not break the screen. The next render
        // tries to load the drawing again.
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
