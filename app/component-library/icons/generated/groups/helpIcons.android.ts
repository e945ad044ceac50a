/*
 * Collects the help and contact icons for Android, deferring each drawing's require until its
 * loader runs.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * All seven entries are deferred here, including helpOutline, which the web table imports up
 * front. Callers see the same keys on both platforms.
 */
export const helpIcons = {
  contactSupport: drawOnDemand<DrawingProps>(
    () => require('../drawings/ContactSupport').ContactSupport,
  ),
  helpOutline: drawOnDemand<DrawingProps>(() => require('../drawings/HelpOutline').HelpOutline),
  liveHelp: drawOnDemand<DrawingProps>(() => require('../drawings/LiveHelp').LiveHelp),
  message: drawOnDemand<DrawingProps>(() => require('../drawings/Message').Message),
  modeComment: drawOnDemand<DrawingProps>(() => require('../drawings/ModeComment').ModeComment),
  phone: drawOnDemand<DrawingProps>(() => require('../drawings/Phone').Phone),
  questionAnswer: drawOnDemand<DrawingProps>(
    () => require('../drawings/QuestionAnswer').QuestionAnswer,
  ),
};
