/*
 * Lists notification preferences by category, with one row for a notification name.
 * `groupNotificationPreferences` forms the groups, and the experiment flag picks the row component
 * for the whole list: a single switch, or a switch per medium. Both kinds send changes through
 * `setAll`, which takes a list of preferences and so serves one medium as well as several.
 */
import { Box, ContentRowSelectable, Row, Switch, Text } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import {
  groupNotificationPreferences,
  type NotificationPreference,
} from '~/models/settings/preferenceGroups';
import { updateIndividualNotificationPreference } from '~/mutations/notifications/updateIndividualNotificationPreference';

interface Props {
  entries: readonly NotificationPreference[];
  inConsolidatedNotificationsExperiment: boolean;
  showCategory: boolean;
}

interface RowProps {
  name: string;
  /**
   * The preferences behind one notification, such as its push and its email variant.
   */
  entries: NotificationPreference[];
  border: boolean;
}

/**
 * Display names for the media. A value without an entry, for example `sms`, appears as it is.
 */
const MEDIA: Record<string, string> = { push: 'Push', email: 'Email' };

/**
 * Sends `id` as the `notificationId`. With this id, the cache can update the switch before the
 * response arrives.
 */
const setAll = (preferences: NotificationPreference[]) => (enabled: boolean) =>
  void Promise.all(
    preferences.map(({ id, medium }) =>
      updateIndividualNotificationPreference({
        preference: { notificationId: id, medium },
        enabled,
      }),
    ),
  ).catch((error: unknown) => handleMutationError(error));

/**
 * Counts as on when at least one entry is enabled. With push off and email on, the switch shows
 * on, and turning it off sends `enabled: false` for both. The requests run in parallel: a failed
 * one does not stop the others, and only the first failure reaches the error handler.
 */
const OneSwitch = ({ name, entries, border }: RowProps) => (
  <ContentRowSelectable
    input="switch"
    label={name}
    border={border}
    formProps={{ selected: entries.some(({ enabled }) => enabled), onToggle: setAll(entries) }}
  />
);

/**
 * Wraps the single preference in an array, so a toggle changes one medium and leaves the others
 * alone. The caption is hidden from screen readers because the switch's label already names the
 * medium, as in `Bills, Push`.
 */
const SwitchPerMedium = ({ name, entries, border }: RowProps) => (
  <Row
    p={2}
    pl={3}
    gap={1.5}
    alignItems="center"
    bb={border ? 1 : 0}
    borderColor="qz-color-border-default"
  >
    <Box flex={1}>
      <Text.ParagraphLarge>{name}</Text.ParagraphLarge>
    </Box>
    {entries.map((preference) => {
      const medium = MEDIA[preference.medium] ?? preference.medium;
      return (
        <Box key={preference.id} alignItems="center" gap={0.5}>
          <Switch
            isToggled={preference.enabled}
            accessibilityLabel={`${name}, ${medium}`}
            onToggle={setAll([preference])}
          />
          <Text.CaptionRegular color="qz-color-text-subtle" aria-hidden>
            {medium}
          </Text.CaptionRegular>
        </Box>
      );
    })}
  </Row>
);

export function GroupedNotificationCategories({
  entries,
  inConsolidatedNotificationsExperiment,
  showCategory,
}: Props) {
  // Both candidates are module-level components, so rows keep their identity between renders. They
  // remount only if the flag changes.
  const NotificationRow = inConsolidatedNotificationsExperiment ? OneSwitch : SwitchPerMedium;
  return groupNotificationPreferences(entries).map(({ category, notifications }, groupIndex) => (
    <Box key={category} bt={groupIndex > 0 ? 1 : 0} borderColor="qz-color-border-default">
      {showCategory && (
        <Text.LabelSmall
          mh={3}
          mt={3}
          mb={0.5}
          color="qz-color-text-subtle"
          accessibilityRole="header"
        >
          {category}
        </Text.LabelSmall>
      )}
      {notifications.map((notification, index) => (
        <NotificationRow
          key={notification.name}
          {...notification}
          border={index < notifications.length - 1}
        />
      ))}
    </Box>
  ));
}
