/*
 * Maps status, alert and security icon names to web drawings. Six of them, including errorOutline,
 * warning and cloudOff, are imported statically, and the other sixteen load through dynamic
 * imports. An icon for a lost connection is thus already in memory and needs no request at that
 * moment.
 */
import { drawOnDemand } from '../../drawOnDemand';
import { CloudOff } from '../drawings/CloudOff';
import { ErrorOutline } from '../drawings/ErrorOutline';
import { Info } from '../drawings/Info';
import { Lock } from '../drawings/Lock';
import { Notifications } from '../drawings/Notifications';
import { Warning } from '../drawings/Warning';

/**
 * lock is available at once but lockOpen is deferred, so a first switch from one to the other may
 * wait on the network. The same holds for notifications and notificationsActive. Keys stay equal
 * to those of the Android table.
 */
export const statusIcons = {
  aiChat_experiment: drawOnDemand(
    async () => (await import('../drawings/AiChatExperiment')).AiChatExperiment,
  ),
  badge: drawOnDemand(async () => (await import('../drawings/Badge')).Badge),
  bolt: drawOnDemand(async () => (await import('../drawings/Bolt')).Bolt),
  circleEqual: drawOnDemand(async () => (await import('../drawings/CircleEqual')).CircleEqual),
  cloudDone: drawOnDemand(async () => (await import('../drawings/CloudDone')).CloudDone),
  cloudDownload: drawOnDemand(async () => (await import('../drawings/CloudDownload')).CloudDownload),
  cloudOff: CloudOff,
  errorOutline: ErrorOutline,
  info: Info,
  lock: Lock,
  lockOpen: drawOnDemand(async () => (await import('../drawings/LockOpen')).LockOpen),
  networkCloud: drawOnDemand(async () => (await import('../drawings/NetworkCloud')).NetworkCloud),
  newReleases: drawOnDemand(async () => (await import('../drawings/NewReleases')).NewReleases),
  notifications: Notifications,
  notificationsActive: drawOnDemand(
    async () => (await import('../drawings/NotificationsActive')).NotificationsActive,
  ),
  offlineBolt: drawOnDemand(async () => (await import('../drawings/OfflineBolt')).OfflineBolt),
  priorityHigh: drawOnDemand(async () => (await import('../drawings/PriorityHigh')).PriorityHigh),
  protect: drawOnDemand(async () => (await import('../drawings/Protect')).Protect),
  reportOutline: drawOnDemand(async () => (await import('../drawings/ReportOutline')).ReportOutline),
  shield: drawOnDemand(async () => (await import('../drawings/Shield')).Shield),
  userShield: drawOnDemand(async () => (await import('../drawings/UserShield')).UserShield),
  warning: Warning,
};
