export interface NotificationPreference {
  id: string;
  notificationId: string;
  label: string;
  category: string;
  product: string;
  medium: string;
  enabled: boolean;
}

export const filterNotificationPreferences = (
  preferences: readonly NotificationPreference[],
  product: string,
) => preferences.filter((preference) => preference.product === product);

function groupBy(entries: readonly NotificationPreference[], key: 'category' | 'label') {
  const names = [...new Set(entries.map((entry) => entry[key]))];
  return names.map((name) => ({ name, entries: entries.filter((entry) => entry[key] === name) }));
}

/**
 * Groups the settings by category, then by notification. Each notification has one entry per
 * medium, such as email. Keeps the service’s order.
 */
export const groupNotificationPreferences = (entries: readonly NotificationPreference[]) =>
  groupBy(entries, 'category').map((category) => ({
    category: category.name,
    notifications: groupBy(category.entries, 'label'),
  }));
