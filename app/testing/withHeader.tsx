import { useState, type ReactNode } from 'react';

type Slots = Partial<Record<'headerLeft' | 'headerRight', () => ReactNode>> & {
  headerTitle?: string | (() => ReactNode);
};

/**
 * Creates a component that renders a page below its header. The page passes the content of the
 * header to `setNavigationOptions`.
 */
export const withHeader = (
  renderPage: (setNavigationOptions: (options: object) => void) => ReactNode,
) =>
  function Page() {
    const [slots, setSlots] = useState<Slots>({});
    const [setOptions] = useState(
      () => (options: object) => setSlots((before) => ({ ...before, ...options })),
    );
    return (
      <>
        {slots.headerLeft?.()}
        {typeof slots.headerTitle === 'function' && slots.headerTitle()}
        {slots.headerRight?.()}
        {renderPage(setOptions)}
      </>
    );
  };
