import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const helpIcons = {
  contactSupport: onDemand<DrawingProps>(
    () => require('../drawings/ContactSupport').ContactSupport,
  ),
  helpOutline: onDemand<DrawingProps>(() => require('../drawings/HelpOutline').HelpOutline),
  liveHelp: onDemand<DrawingProps>(() => require('../drawings/LiveHelp').LiveHelp),
  message: onDemand<DrawingProps>(() => require('../drawings/Message').Message),
  modeComment: onDemand<DrawingProps>(() => require('../drawings/ModeComment').ModeComment),
  phone: onDemand<DrawingProps>(() => require('../drawings/Phone').Phone),
  questionAnswer: onDemand<DrawingProps>(
    () => require('../drawings/QuestionAnswer').QuestionAnswer,
  ),
};
