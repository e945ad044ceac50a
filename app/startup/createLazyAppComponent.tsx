import { Component, useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { logger } from '~/utilities/logger/logger';
import { RootErrorFallback } from './RootErrorFallback';

export interface RootAppModule {
  default: ComponentType;
  /** Android may make the app's activity anew while its code runs on: each has a first picture. */
  beforeFirstPicture?: () => void;
}

interface Options {
  onRender: () => void;
}

/** Catches what the app's own error screens could not be drawn for. */
class LastBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown): void {
    logger.error('The app could not be drawn', { error });
  }

  override render(): ReactNode {
    return this.state.hasFailed ? <RootErrorFallback /> : this.props.children;
  }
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
        (module) => {
          if (!isMounted) return;
          module.beforeFirstPicture?.();
          setApp(() => module.default);
        },
        (error: unknown) => {
          logger.error('The app could not be loaded', { error });
          if (isMounted) setApp(() => RootErrorFallback);
        },
      );
      return () => {
        isMounted = false;
      };
    }, []);

    useEffect(() => {
      if (App) onRender();
    }, [App]);

    return (
      App && (
        <LastBoundary>
          <App />
        </LastBoundary>
      )
    );
  };
}
