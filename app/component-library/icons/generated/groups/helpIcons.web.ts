import { onDemand } from '~/component-library/icons/onDemand';
import { HelpOutline } from '../drawings/HelpOutline';

export const helpIcons = {
  contactSupport: onDemand(async () => (await import('../drawings/ContactSupport')).ContactSupport),
  helpOutline: HelpOutline,
  liveHelp: onDemand(async () => (await import('../drawings/LiveHelp')).LiveHelp),
  message: onDemand(async () => (await import('../drawings/Message')).Message),
  modeComment: onDemand(async () => (await import('../drawings/ModeComment')).ModeComment),
  phone: onDemand(async () => (await import('../drawings/Phone')).Phone),
  questionAnswer: onDemand(async () => (await import('../drawings/QuestionAnswer')).QuestionAnswer),
};
