import { Component, useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { logger } from '~/utilities/logger/logger';
import { RootErrorFallback } from './RootErrorFallback';

export interface RootAppModule {
  default: ComponentType;
  /**
   * Called before the app is rendered for the first time. Called again if Android recreates the
   * app's activity while the app's code keeps running.
   */
  beforeFirstRender?: () => void;
}

interface Options {
  onRender: () => void;
}

/** Catches errors that even the app's own error screens can't handle. */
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

/**
 * Creates the app's root component. It renders nothing until the app has loaded, so the native
 * splash screen stays visible.
 */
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
          module.beforeFirstRender?.();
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
