/*
 * Gives generated GraphQL documents stable names, so that callers need not import the generated
 * files.
 */
import { AdCampaignsDocument, AdChannelsDocument } from './Attribution.generated';
import { OnboardingGoalsDocument } from './OnboardingGoals.generated';

export const AD_CHANNELS_QUERY = AdChannelsDocument;
export const AD_CAMPAIGNS_QUERY = AdCampaignsDocument;
export const ONBOARDING_GOALS_QUERY = OnboardingGoalsDocument;
