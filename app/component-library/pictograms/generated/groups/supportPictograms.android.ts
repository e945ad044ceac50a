import { onDemand } from '~/component-library/icons/onDemand';

export const supportPictograms = {
  documentationSupport: onDemand(
    () => require('../drawings/DocumentationSupport').DocumentationSupport,
  ),
  feedback: onDemand(() => require('../drawings/Feedback').Feedback),
  speakWithExpert: onDemand(() => require('../drawings/SpeakWithExpert').SpeakWithExpert),
  targetedFeedback: onDemand(() => require('../drawings/TargetedFeedback').TargetedFeedback),
};
