/*
 * Lets a debug user join an experiment cohort by typing the slugs of the experiment and the
 * cohort. The outer component decides whether joining is available and otherwise logs an error and
 * renders nothing. On submit, joining, loading the variants and restarting run strictly one after
 * another, so a step that rejects keeps the later ones from running.
 */
import { Box, Button, Form, Input, InputGroup, Text, useForm } from '~/component-library';
import { fetchCohorts } from '~/experiments/fetchCohorts';
import { handleMutationError } from '~/graphql/handleMutationError';
import { joinCohortForTesting } from '~/mutations/debug/joinCohortForTesting';
import { restartApp } from '~/startup/restartApp';
import { logger } from '~/utilities/logger/logger';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { canJoinCohorts } from '../blocks/canJoinCohorts';
import { forDebugUsers } from '../blocks/forDebugUsers';

/**
 * Slugs have to be sent exactly as typed, so the keyboard must not capitalise or correct them.
 */
const AS_TYPED = { autoCapitalize: 'none', autoCorrect: false } as const;

function JoinCohortForm() {
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      experimentSlug: Input.Text.config({ required: 'Must be provided' }),
      cohortSlug: Input.Text.config({ required: 'Must be provided' }),
    },
    async onSubmit({ experimentSlug, cohortSlug }) {
      await joinCohortForTesting({ experimentSlug, cohortSlug });
      // Loads the user's new variant before the restart, because the first screens use the stored
      // variants.
      await fetchCohorts();
      // Comes last, because it ends the session in which the other two requests run.
      await restartApp();
    },
  });

  return (
    <Box p={1} gap={2}>
      <Text.HeadingSmall accessibilityRole="header">Join an Experiment Cohort</Text.HeadingSmall>
      <Text.ParagraphRegular color="qz-color-text-subtle">
        Note: This is only expected to work for test users in non-production environments. The app
        will restart upon success.
      </Text.ParagraphRegular>
      <Form>
        <InputGroup>
          <Input.Text label="Experiment Slug" formProps={formProps.experimentSlug} {...AS_TYPED} />
          <Input.Text label="Cohort Slug" formProps={formProps.cohortSlug} {...AS_TYPED} />
        </InputGroup>
        <Button
          label="Join"
          variant="primary"
          isLoading={isSubmitting}
          onPress={() => void handleSubmit().catch(handleMutationError)}
        />
      </Form>
    </Box>
  );
}

/**
 * The form is a component of its own, so its hooks are set up only where joining is available.
 */
export const JoinCohortForTesting = forDebugUsers(function JoinCohortForTesting() {
  const isAvailable = canJoinCohorts();
  // Hooks must be called on every render, so the condition is passed as an argument instead of
  // being wrapped around the call.
  useEffectOnce(
    () => logger.error('Join Cohort For Testing is not available in this environment'),
    !isAvailable,
  );
  return isAvailable ? <JoinCohortForm /> : null;
});
