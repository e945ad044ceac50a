/*
 * Keeps each person's choice of notifications, one setting for each pair of notification and
 * medium. Reading and writing must build the same key, `notify_` plus the id from the list, such
 * as `notify_low_balance_email`. Only the stored text 'off' disables a pair, so a person without a
 * stored choice gets everything.
 */
import { isStillIn, peopleOf } from '../../auth/householdOf.ts';
import { findUser } from '../../auth/users.ts';
import { contextFor, requireHousehold, requirePerson, type ServiceContext } from '../../context.ts';
import { change, requireFound } from '../../support/change.ts';
import { saveSetting, settings } from '../../support/settings.ts';

/**
 * These keys are part of the setting names and of the ids in the list. Renaming one would
 * disconnect it from the choices already stored.
 */
const NOTIFICATIONS = {
  bill_reminders: { label: 'Upcoming bills and trials', category: 'Bills', product: 'money' },
  credit_card_alerts: { label: 'Credit card payments', category: 'Bills', product: 'money' },
  low_balance: { label: 'Balance alerts', category: 'Accounts', product: 'money' },
};

const MEDIA = ['push', 'email'] as const;

type NotificationId = keyof typeof NOTIFICATIONS;
type Medium = (typeof MEDIA)[number];

/** Returns whether the person wants a notification. All notifications are on by default. */
export const isWanted = (context: ServiceContext, id: NotificationId, medium: Medium): boolean =>
  settings(context).get(`notify_${id}_${medium}`) !== 'off';

/**
 * Returns the email addresses of the people in the household who want this notification. Leaves out
 * a person who now uses another household.
 */
export function addressesFor(context: ServiceContext, id: NotificationId): string[] {
  const householdId = requireHousehold(context);
  // Each person is checked with a context of their own, because the settings belong to a person
  // and not to the household.
  return peopleOf(context.db, householdId)
    .filter((personId) => isStillIn(context.db, householdId, personId))
    .filter((personId) => isWanted(contextFor(context, personId), id, 'email'))
    .map((personId) => findUser(context.db, personId)!.email);
}

/**
 * Builds one entry for each notification and medium, so three notifications and two media give six
 * entries.
 */
export function preferences(context: ServiceContext) {
  requirePerson(context);
  return (Object.keys(NOTIFICATIONS) as NotificationId[]).flatMap((notificationId) =>
    MEDIA.map((medium) => ({
      ...NOTIFICATIONS[notificationId],
      id: `${notificationId}_${medium}`,
      notificationId,
      medium,
      enabled: isWanted(context, notificationId, medium),
    })),
  );
}

/**
 * Accepts either the id of an entry ('low_balance_email') or the bare notification
 * ('low_balance'). The medium must match in both cases, so 'low_balance_push' with the medium
 * 'email' finds nothing and is refused.
 */
export function setPreference(
  context: ServiceContext,
  name: string,
  medium: string,
  enabled: boolean,
) {
  const preference = requireFound(
    preferences(context).find(
      (entry) => entry.medium === medium && (entry.id === name || entry.notificationId === name),
    ),
    'notificationId',
  );
  change(context, () => saveSetting(context, `notify_${preference.id}`, enabled ? 'on' : 'off'));
  // The entry was read before the change, so its old `enabled` has to be replaced.
  return { ...preference, enabled };
}
