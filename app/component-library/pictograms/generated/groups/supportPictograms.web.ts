import { onDemand } from '~/component-library/icons/onDemand';

export const supportPictograms = {
  documentationSupport: onDemand(
    async () => (await import('../drawings/DocumentationSupport')).DocumentationSupport,
  ),
  feedback: onDemand(async () => (await import('../drawings/Feedback')).Feedback),
  speakWithExpert: onDemand(
    async () => (await import('../drawings/SpeakWithExpert')).SpeakWithExpert,
  ),
  targetedFeedback: onDemand(
    async () => (await import('../drawings/TargetedFeedback')).TargetedFeedback,
  ),
};
