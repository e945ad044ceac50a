import { onDemand } from '~/component-library/icons/onDemand';
import { CloudOff } from '../drawings/CloudOff';
import { ErrorOutline } from '../drawings/ErrorOutline';
import { Info } from '../drawings/Info';
import { Lock } from '../drawings/Lock';
import { Notifications } from '../drawings/Notifications';
import { Warning } from '../drawings/Warning';

export const statusIcons = {
  aiChat_experiment: onDemand(
    async () => (await import('../drawings/AiChatExperiment')).AiChatExperiment,
  ),
  badge: onDemand(async () => (await import('../drawings/Badge')).Badge),
  bolt: onDemand(async () => (await import('../drawings/Bolt')).Bolt),
  circleEqual: onDemand(async () => (await import('../drawings/CircleEqual')).CircleEqual),
  cloudDone: onDemand(async () => (await import('../drawings/CloudDone')).CloudDone),
  cloudDownload: onDemand(async () => (await import('../drawings/CloudDownload')).CloudDownload),
  cloudOff: CloudOff,
  errorOutline: ErrorOutline,
  info: Info,
  lock: Lock,
  lockOpen: onDemand(async () => (await import('../drawings/LockOpen')).LockOpen),
  networkCloud: onDemand(async () => (await import('../drawings/NetworkCloud')).NetworkCloud),
  newReleases: onDemand(async () => (await import('../drawings/NewReleases')).NewReleases),
  notifications: Notifications,
  notificationsActive: onDemand(
    async () => (await import('../drawings/NotificationsActive')).NotificationsActive,
  ),
  offlineBolt: onDemand(async () => (await import('../drawings/OfflineBolt')).OfflineBolt),
  priorityHigh: onDemand(async () => (await import('../drawings/PriorityHigh')).PriorityHigh),
  protect: onDemand(async () => (await import('../drawings/Protect')).Protect),
  reportOutline: onDemand(async () => (await import('../drawings/ReportOutline')).ReportOutline),
  shield: onDemand(async () => (await import('../drawings/Shield')).Shield),
  userShield: onDemand(async () => (await import('../drawings/UserShield')).UserShield),
  warning: Warning,
};
