/*
 * Maps status, alert and security icon names to Android drawings. Each entry gives drawOnDemand a
 * function and not a component, which postpones the require until the function is called. After
 * the first call the module cache serves later requires of the same drawing.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * aiChat_experiment is the one key with an underscore; its path and export drop it and use
 * AiChatExperiment. Renaming a key breaks callers, while renaming a drawing means changing both
 * the path and the property read from it. A mistake in the property shows up only at run time, as
 * undefined.
 */
export const statusIcons = {
  aiChat_experiment: drawOnDemand<DrawingProps>(
    () => require('../drawings/AiChatExperiment').AiChatExperiment,
  ),
  badge: drawOnDemand<DrawingProps>(() => require('../drawings/Badge').Badge),
  bolt: drawOnDemand<DrawingProps>(() => require('../drawings/Bolt').Bolt),
  circleEqual: drawOnDemand<DrawingProps>(() => require('../drawings/CircleEqual').CircleEqual),
  cloudDone: drawOnDemand<DrawingProps>(() => require('../drawings/CloudDone').CloudDone),
  cloudDownload: drawOnDemand<DrawingProps>(() => require('../drawings/CloudDownload').CloudDownload),
  cloudOff: drawOnDemand<DrawingProps>(() => require('../drawings/CloudOff').CloudOff),
  errorOutline: drawOnDemand<DrawingProps>(() => require('../drawings/ErrorOutline').ErrorOutline),
  info: drawOnDemand<DrawingProps>(() => require('../drawings/Info').Info),
  lock: drawOnDemand<DrawingProps>(() => require('../drawings/Lock').Lock),
  lockOpen: drawOnDemand<DrawingProps>(() => require('../drawings/LockOpen').LockOpen),
  networkCloud: drawOnDemand<DrawingProps>(() => require('../drawings/NetworkCloud').NetworkCloud),
  newReleases: drawOnDemand<DrawingProps>(() => require('../drawings/NewReleases').NewReleases),
  notifications: drawOnDemand<DrawingProps>(() => require('../drawings/Notifications').Notifications),
  notificationsActive: drawOnDemand<DrawingProps>(
    () => require('../drawings/NotificationsActive').NotificationsActive,
  ),
  offlineBolt: drawOnDemand<DrawingProps>(() => require('../drawings/OfflineBolt').OfflineBolt),
  priorityHigh: drawOnDemand<DrawingProps>(() => require('../drawings/PriorityHigh').PriorityHigh),
  protect: drawOnDemand<DrawingProps>(() => require('../drawings/Protect').Protect),
  reportOutline: drawOnDemand<DrawingProps>(() => require('../drawings/ReportOutline').ReportOutline),
  shield: drawOnDemand<DrawingProps>(() => require('../drawings/Shield').Shield),
  userShield: drawOnDemand<DrawingProps>(() => require('../drawings/UserShield').UserShield),
  warning: drawOnDemand<DrawingProps>(() => require('../drawings/Warning').Warning),
};
