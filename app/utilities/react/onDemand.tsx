import {
  lazy,
  Suspense,
  useState,
  type ComponentProps,
  type ComponentType,
  type FunctionComponent,
} from 'react';

// A table of components can't name one type of properties.
// oxlint-disable-next-line typescript/no-explicit-any
type AnyComponent = ComponentType<any>;

export type OnDemand<Component extends AnyComponent> = FunctionComponent<
  ComponentProps<Component>
> & {
  /** Fetches the code ahead of the first drawing. */
  preload: () => Promise<Component>;
  isLoaded: () => boolean;
};

/**
 * A component whose code comes with its first drawing. Once preloaded it is drawn without a pause:
 * React holds back for 300 ms what takes the place of a fallback.
 */
export function onDemand<Component extends AnyComponent>(
  load: () => Promise<Component>,
): OnDemand<Component> {
  let loaded: Component | undefined;
  const preload = async () => (loaded ??= await load());
  const awaitCode = (): AnyComponent =>
    lazy(async () => {
      try {
        return { default: await preload() };
      } catch (error) {
        // React would go on to fail with what has failed once, also for who tries again.
        Awaited = awaitCode();
        throw error;
      }
    });
  let Awaited = awaitCode();

  function OnDemandContent(props: ComponentProps<Component>) {
    // Chosen once: another component in its place would lose the screen's state.
    const [Content] = useState<AnyComponent>(() => loaded ?? Awaited);
    return (
      <Suspense fallback={null}>
        <Content {...props} />
      </Suspense>
    );
  }
  return Object.assign(OnDemandContent, { preload, isLoaded: () => loaded !== undefined });
}
