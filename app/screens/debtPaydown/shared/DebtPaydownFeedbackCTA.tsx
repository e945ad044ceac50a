/*
 * Offers a feedback link or a bordered feedback panel, depending on `variant`, and opens a survey
 * for the current user and screen. It renders nothing until the experiment query reports the `_on`
 * slug. Both layouts share one press handler and one test ID.
 */
import { Box, Button, Link, Text } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { DebtPaydownScreenName } from '~/models/debtPaydown/setUpNames';
import { useRedux } from '~/state/store/useRedux';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { buildQualtricsUrl } from './buildQualtricsUrl';
import { DebtPaydownFeedbackExperimentDocument } from './DebtPaydownFeedbackCTA.generated';

interface Props {
  screenName: DebtPaydownScreenName;
  variant?: 'progress' | 'default';
}

const TEST_ID = 'debt-paydown-feedback-open';

export function DebtPaydownFeedbackCTA({ screenName, variant = 'default' }: Props) {
  const [{ data }] = useQuery({ query: DebtPaydownFeedbackExperimentDocument });
  // A missing user ID becomes an empty string, which `open` tests for.
  const uid = useRedux(({ session }) => String(session.userId ?? ''));
  const isOn =
    data?.viewer?.debtPaydownPlanInlineFeedback.slug === 'debt-paydown-plan-inline-feedback_on';
  // This return has to stay below the hooks, since React needs them to run in the same order on
  // every render.
  if (!isOn || screenName === DebtPaydownScreenName.ONBOARDING_START) return null;

  const open = () => {
    // `buildQualtricsUrl` throws on an empty `uid`, so without a user ID a press does nothing.
    if (uid) void openExternalLink(buildQualtricsUrl({ uid, screenname: screenName }));
  };
  if (variant === 'default') {
    return (
      <Box mt={2} alignItems="center">
        <Link
          label="Something not right? Let us know"
          accessibilityRole="link"
          accessibilityLabel="Leave feedback"
          testID={TEST_ID}
          onPress={open}
        />
      </Box>
    );
  }
  return (
    <Box
      mt={2}
      p={2.5}
      gap={1}
      b={1}
      borderColor="qz-color-border-default"
      borderRadius="qz-dimension-border-radius-large"
      backgroundColor="qz-color-fill-subtle"
    >
      <Text.LabelRegular>Something not looking right?</Text.LabelRegular>
      <Text.ParagraphRegular color="qz-color-text-subtle">
        Let us know so we can improve this experience.
      </Text.ParagraphRegular>
      <Button
        mt={3}
        label="Leave feedback"
        variant="secondary"
        size="medium"
        testID={TEST_ID}
        onPress={open}
      />
    </Box>
  );
}
