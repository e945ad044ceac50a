/*
 * Shares the vertical position of the welcome logo with the components below, and hosts the
 * provider for the onboarding interstitials.
 */
import { createContext, useMemo, useState, type ReactNode } from 'react';
import { InterstitialProvider } from '~/components/onboarding/interstitials/InterstitialProvider';
import { useRiveAnimationsEnabled } from '~/components/onboarding/interstitials/useRiveAnimationsEnabled';

interface Animations {
  welcomeLogoY: number;
  setLogoY: (y: number) => void;
}

export const AnimationContext = createContext<Animations>({
  welcomeLogoY: 0,
  setLogoY: () => undefined,
});

export function AnimationProvider({ children }: { children: ReactNode }) {
  const [welcomeLogoY, setLogoY] = useState(0);
  useRiveAnimationsEnabled();
  // `setLogoY` keeps its identity between renders, so the position is the only dependency, and
  // consumers render again only when it changes.
  const value = useMemo(() => ({ welcomeLogoY, setLogoY }), [welcomeLogoY]);
  return (
    <AnimationContext value={value}>
      <InterstitialProvider>{children}</InterstitialProvider>
    </AnimationContext>
  );
}
