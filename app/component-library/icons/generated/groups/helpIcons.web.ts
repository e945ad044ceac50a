/*
 * Collects the help and contact icons for web, loading helpOutline with this module and the others
 * on demand.
 */
import { drawOnDemand } from '../../drawOnDemand';
import { HelpOutline } from '../drawings/HelpOutline';

/**
 * helpOutline is the component itself, with no wrapper, so it can render without waiting for a
 * promise.
 */
export const helpIcons = {
  contactSupport: drawOnDemand(async () => (await import('../drawings/ContactSupport')).ContactSupport),
  helpOutline: HelpOutline,
  liveHelp: drawOnDemand(async () => (await import('../drawings/LiveHelp')).LiveHelp),
  message: drawOnDemand(async () => (await import('../drawings/Message')).Message),
  modeComment: drawOnDemand(async () => (await import('../drawings/ModeComment')).ModeComment),
  phone: drawOnDemand(async () => (await import('../drawings/Phone')).Phone),
  questionAnswer: drawOnDemand(async () => (await import('../drawings/QuestionAnswer')).QuestionAnswer),
};
