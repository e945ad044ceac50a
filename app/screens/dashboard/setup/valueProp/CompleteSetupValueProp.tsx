/*
 * Shows the dashboard's setup card in one of three states: nothing, a progress card, or a success
 * banner that the user can close. The counts come from useCompleteSetupTasks, while a separate
 * stored mark, `complete_setup_completed`, records that the banner was closed. Pressing the
 * progress card opens the remaining tasks in a modal, and `variant` decides whether that is the
 * list or the sheet.
 */
import { trackEvent } from '~/analytics/trackEvent';
import {
  BannerInline,
  Box,
  Icon,
  Pressable,
  ProgressRing,
  Text,
  ThemeProvider,
} from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useDismissible } from '~/state/dismissibles/useDismissible';
import { CompleteSetupValueProp_ViewerFragmentDoc as ViewerDocument } from './CompleteSetupValueProp.generated';
import { useCompleteSetupTasks } from './useCompleteSetupTasks';

// The card stays light in dark mode, so its ring must use the light colors, too.
const LIGHT = { colorScheme: 'light' } as const;

interface Props {
  viewer: FragmentType<typeof ViewerDocument> | undefined;
  variant: string;
}

export function CompleteSetupValueProp({ viewer: fragment, variant }: Props) {
  const viewer = getFragment(ViewerDocument, fragment);
  const { totalComplete, totalTasks, setupComplete } = useCompleteSetupTasks(viewer);
  const { result: closed } = useDismissible('complete_setup_completed');
  // If the user has removed all tasks, the card disappears, because it has nothing to show.
  if (!viewer || totalTasks === 0 || closed?.outcome === 'completed') return null;

  // Needs at least one task that is not removed, and no incomplete one. With one task completed
  // and four removed, totalTasks and totalComplete are both 1, so the banner appears.
  if (setupComplete) {
    return (
      <BannerInline
        mh={2}
        mb={3}
        variant="success"
        icon="checkCircle"
        body="You completed all your tasks! Way to go"
        isDismissible
        dismissOnPress={() => {
          // Stores the outcome that the early return above checks, which then hides the banner.
          closed?.mark('completed');
          trackEvent('Complete Setup Card Dismissed');
        }}
      />
    );
  }

  // Every variant other than `list` opens the sheet.
  const route =
    variant === 'list'
      ? Route.AppModal_CompleteSetupValuePropList
      : Route.AppModal_CompleteSetupValuePropSheet;
  // totalTasks can't be 0 here because of the early return, and some task is still incomplete, so
  // the ring's progress is at least 0 and below 1. Two of four tasks give 0.5 and the text “2/4”.
  return (
    <Pressable
      mh={2}
      mb={3}
      p={2}
      gap={2}
      flexDirection="row"
      alignItems="center"
      color="qz-color-fill-semantic-info-subtle"
      b={1}
      borderColor="qz-color-border-semantic-info-subtle"
      borderRadius="qz-dimension-border-radius-large"
      accessibilityRole="button"
      onPress={() => void openModal(route, { viewer })}
    >
      <ThemeProvider theme={LIGHT}>
        <ProgressRing
          size="small"
          variant="dataPrimary"
          progress={totalComplete / totalTasks}
          accessibilityLabel={`Setup progress: ${totalComplete} of ${totalTasks} tasks completed`}
          logo={
            <Text.CaptionRegular weight="medium" color="qz-color-text-alwaysDark">
              {`${totalComplete}/${totalTasks}`}
            </Text.CaptionRegular>
          }
        />
      </ThemeProvider>
      <Box flex={1}>
        <Text.LabelRegular color="qz-color-text-alwaysDark">
          Get more from Velmor Money
        </Text.LabelRegular>
        <Text.ParagraphRegular color="qz-color-text-alwaysDark-subtle">
          Explore the features and insights that matter the most to you
        </Text.ParagraphRegular>
      </Box>
      <Icon name="chevronRight" color="qz-color-icon-alwaysDark" />
    </Pressable>
  );
}
