/*
 * Gives Android the pictograms for help and feedback, each required from its own module when its
 * loader runs.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

export const supportPictograms = {
  documentationSupport: drawOnDemand(
    () => require('../drawings/DocumentationSupport').DocumentationSupport,
  ),
  feedback: drawOnDemand(() => require('../drawings/Feedback').Feedback),
  speakWithExpert: drawOnDemand(() => require('../drawings/SpeakWithExpert').SpeakWithExpert),
  targetedFeedback: drawOnDemand(() => require('../drawings/TargetedFeedback').TargetedFeedback),
};
