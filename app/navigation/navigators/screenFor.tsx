import { lazy, Suspense } from 'react';
import type { Route } from '~/navigation/helpers/Route';
import { screenLoaders } from './screenLoaders';
import type { ScreenComponent, ScreenLoader } from './screenTypes';

const loadUnbuilt: ScreenLoader = async () =>
  (await import('~/screens/Unbuilt/UnbuiltScreen')).UnbuiltScreen;

const known = new Map<Route, ScreenComponent>();

/** The route's screen, its code loaded on first use; the same component for the app's life. */
export function screenFor(route: Route): ScreenComponent {
  const existing = known.get(route);
  if (existing) return existing;
  const load = screenLoaders[route] ?? loadUnbuilt;
  const Content = lazy(async () => ({ default: await load() }));
  const Screen: ScreenComponent = (props) => (
    <Suspense fallback={null}>
      <Content {...props} />
    </Suspense>
  );
  Screen.displayName = route;
  known.set(route, Screen);
  return Screen;
}
