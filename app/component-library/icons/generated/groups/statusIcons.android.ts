import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const statusIcons = {
  aiChat_experiment: onDemand<DrawingProps>(
    () => require('../drawings/AiChatExperiment').AiChatExperiment,
  ),
  badge: onDemand<DrawingProps>(() => require('../drawings/Badge').Badge),
  bolt: onDemand<DrawingProps>(() => require('../drawings/Bolt').Bolt),
  circleEqual: onDemand<DrawingProps>(() => require('../drawings/CircleEqual').CircleEqual),
  cloudDone: onDemand<DrawingProps>(() => require('../drawings/CloudDone').CloudDone),
  cloudDownload: onDemand<DrawingProps>(() => require('../drawings/CloudDownload').CloudDownload),
  cloudOff: onDemand<DrawingProps>(() => require('../drawings/CloudOff').CloudOff),
  errorOutline: onDemand<DrawingProps>(() => require('../drawings/ErrorOutline').ErrorOutline),
  info: onDemand<DrawingProps>(() => require('../drawings/Info').Info),
  lock: onDemand<DrawingProps>(() => require('../drawings/Lock').Lock),
  lockOpen: onDemand<DrawingProps>(() => require('../drawings/LockOpen').LockOpen),
  networkCloud: onDemand<DrawingProps>(() => require('../drawings/NetworkCloud').NetworkCloud),
  newReleases: onDemand<DrawingProps>(() => require('../drawings/NewReleases').NewReleases),
  notifications: onDemand<DrawingProps>(() => require('../drawings/Notifications').Notifications),
  notificationsActive: onDemand<DrawingProps>(
    () => require('../drawings/NotificationsActive').NotificationsActive,
  ),
  offlineBolt: onDemand<DrawingProps>(() => require('../drawings/OfflineBolt').OfflineBolt),
  priorityHigh: onDemand<DrawingProps>(() => require('../drawings/PriorityHigh').PriorityHigh),
  protect: onDemand<DrawingProps>(() => require('../drawings/Protect').Protect),
  reportOutline: onDemand<DrawingProps>(() => require('../drawings/ReportOutline').ReportOutline),
  shield: onDemand<DrawingProps>(() => require('../drawings/Shield').Shield),
  userShield: onDemand<DrawingProps>(() => require('../drawings/UserShield').UserShield),
  warning: onDemand<DrawingProps>(() => require('../drawings/Warning').Warning),
};
