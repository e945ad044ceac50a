/*
 * Gives browsers the pictograms for help and feedback. Each loader imports one module and resolves
 * to the export named after the drawing.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

export const supportPictograms = {
  documentationSupport: drawOnDemand(
    async () => (await import('../drawings/DocumentationSupport')).DocumentationSupport,
  ),
  feedback: drawOnDemand(async () => (await import('../drawings/Feedback')).Feedback),
  speakWithExpert: drawOnDemand(
    async () => (await import('../drawings/SpeakWithExpert')).SpeakWithExpert,
  ),
  targetedFeedback: drawOnDemand(
    async () => (await import('../drawings/TargetedFeedback')).TargetedFeedback,
  ),
};
