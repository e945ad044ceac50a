import { createContext, use } from 'react';

export const CancelSubscriptionOnboardingContext = createContext(false);

export const useCancelSubscriptionIsOnboarding = () => use(CancelSubscriptionOnboardingContext);
