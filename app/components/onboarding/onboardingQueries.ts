import { AdCampaignsDocument, AdChannelsDocument } from './Attribution.generated';
import { OnboardingGoalsDocument } from './OnboardingGoals.generated';

// The lists that a new user's answers are chosen from.
export const AD_CHANNELS_QUERY = AdChannelsDocument;
export const AD_CAMPAIGNS_QUERY = AdCampaignsDocument;
export const ONBOARDING_GOALS_QUERY = OnboardingGoalsDocument;
