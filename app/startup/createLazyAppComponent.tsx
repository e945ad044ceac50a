import { useEffect, useState, type ComponentType } from 'react';
import { RootErrorFallback } from './RootErrorFallback';

export interface RootAppModule {
  default: ComponentType;
}

interface Options {
  onRender: () => void;
}

/** The registered root: nothing but the native splash until start-up has brought the app. */
export function createLazyAppComponent(
  load: () => Promise<RootAppModule>,
  { onRender }: Options,
): ComponentType {
  let loading: Promise<RootAppModule> | undefined;

  return function LazyApp() {
    const [App, setApp] = useState<ComponentType | null>(null);

    useEffect(() => {
      let isMounted = true;
      loading ??= load();
      loading.then(
        (module) => isMounted && setApp(() => module.default),
        () => isMounted && setApp(() => RootErrorFallback),
      );
      return () => {
        isMounted = false;
      };
    }, []);

    useEffect(() => {
      if (App) onRender();
    }, [App]);

    return App && <App />;
  };
}
