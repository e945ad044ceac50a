import {
  lazy,
  Suspense,
  useState,
  type ComponentProps,
  type ComponentType,
  type FunctionComponent,
} from 'react';

// A component with any props. A more precise type would not fit a list of different components.
// oxlint-disable-next-line typescript/no-explicit-any
type AnyComponent = ComponentType<any>;

export type OnDemand<Component extends AnyComponent> = FunctionComponent<
  ComponentProps<Component>
> & {
  preload: () => Promise<Component>;
  isLoaded: () => boolean;
};

/**
 * Creates a component whose code loads when it is first rendered. Call `preload` earlier, because
 * React may otherwise show nothing for up to 300 ms.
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
        // Replaces the failed component. Otherwise, React would fail again with the first error,
        // even if the user tries again.
        Awaited = awaitCode();
        throw error;
      }
    });
  let Awaited = awaitCode();

  function OnDemandContent(props: ComponentProps<Component>) {
    // Uses the same component in all renders. If `loaded` replaced `Awaited` later, the screen
    // would lose its state.
    const [Content] = useState<AnyComponent>(() => loaded ?? Awaited);
    return (
      <Suspense fallback={null}>
        <Content {...props} />
      </Suspense>
    );
  }
  return Object.assign(OnDemandContent, { preload, isLoaded: () => loaded !== undefined });
}
