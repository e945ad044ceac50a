/*
 * Names the query's viewer type without null, for components that render after loading.
 */
import type { SettingsNotificationsScreenQuery } from './SettingsNotificationsScreen.generated';

export type NotificationsViewer = NonNullable<SettingsNotificationsScreenQuery['viewer']>;
