/*
 * Edits a savings goal in one of two versions of the form. SavingsGoalEdit waits for the cohort
 * answer, picks the version and mounts GoalForm, which fixes the initial values and leaves the
 * values, errors and saving to useEditForm. The back button in the header and the hardware one
 * share a single path, which asks before unsaved changes are dropped.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { BackHandler } from 'react-native';
import {
  BackButton_Deprecated,
  Box,
  Button,
  HeaderButton_Deprecated,
  Input,
  KeyboardAvoidingView,
  Text,
} from '~/component-library';
import { ContentContainer } from '~/components/goals/layout/ContentContainer';
import { PageLoader } from '~/components/goals/layout/PageLoader';
import { useQuery } from '~/graphql/useQuery';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { askBeforeLeaving } from './askBeforeLeaving';
import { getInitialForm } from './editValues';
import { MethodFields } from './MethodFields';
import { SavingsGoalEditDocument } from './SavingsGoalEdit.generated';
import { useEditForm } from './useEditForm';

interface Props {
  goal: SavingsGoal;
  autoFocusOn?: 'targetCompletionDate' | undefined;
  onBackButtonPress: () => void;
  onDeleteGoal: () => void;
}

/**
 * Whatever is not children goes on to the header, here its left and right buttons.
 */
const EditGoalLayout = ({
  children,
  ...header
}: {
  headerLeft: ReactNode;
  headerRight: ReactNode;
  children: ReactNode;
}) => (
  <KeyboardAvoidingView flex={1} behavior="padding" backgroundColor="qz-color-surface-subtle">
    <Box bb={1} borderColor="qz-color-border-default">
      <HomeScreenPseudoHeader
        {...header}
        title="Edit Goal"
        titleColor="qz-color-text-default"
        headerColor="qz-component-screenNavigation-fill-tertiary"
      />
    </Box>
    <ContentContainer p={3} gap={2}>
      {children}
    </ContentContainer>
  </KeyboardAvoidingView>
);

/** The first version offers the calculators, the second open goals. */
function GoalForm({
  version,
  goal,
  autoFocusOn,
  onBackButtonPress,
  onDeleteGoal,
}: Props & { version: 1 | 2 }) {
  // Worked out once, at the first drawing. A goal object that arrives later, as after a refetch,
  // doesn't replace the values the form started from.
  const [initialValues] = useState(() => getInitialForm(goal, version));
  const form = useEditForm(goal, initialValues, onBackButtonPress);
  const { formProps, isOpen, isClean, isSubmitting, errors, handleSubmit, updateValues } = form;
  const onSave = () => void handleSubmit();

  const goBack = () => {
    // Fields without an error may still have a key with an empty value, so only the filled ones
    // count: one message among four keys gives 1.
    const numberOfErrors = Object.values(errors).filter(Boolean).length;
    // A press while the save is under way is ignored, so the form isn't left before the outcome is
    // known.
    if (isSubmitting) return;
    if (isClean) onBackButtonPress();
    else askBeforeLeaving({ version, numberOfErrors, onSave, onLeave: onBackButtonPress });
  };
  // Anew at each drawing, which also keeps it ahead of the frame's own listener.
  useFocusEffect(() => {
    // Listeners are asked from the newest to the oldest, and returning true stops the press here.
    // Without it the press would go on to the older listeners and could leave the screen without
    // the question.
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    // Each drawing adds a listener, so the one before must go. Otherwise they would pile up, and
    // the old ones would act on outdated values of isClean and errors.
    return () => subscription.remove();
  });

  // Choosing an open goal hides the total and the date, so both are set back to these values. An
  // amount half typed before the switch then doesn't stay behind in a field that can't be seen.
  const { totalCentsToSave, targetCompletionDate } = initialValues;
  return (
    <EditGoalLayout
      headerLeft={<BackButton_Deprecated onPress={goBack} />}
      headerRight={
        <HeaderButton_Deprecated
          label={isSubmitting ? 'Saving…' : 'Save'}
          disabled={isSubmitting}
          onPress={onSave}
        />
      }
    >
      <Input.Text formProps={formProps.goalName} label="Goal Name" />
      {version === 2 && (
        <Input.Radio
          formProps={formProps.targetGoalType}
          label="Goal Type"
          verticalAlign="top"
          size="small"
          onChange={(type) =>
            type === 'open' && updateValues({ totalCentsToSave, targetCompletionDate })
          }
        />
      )}
      {!isOpen && (
        <>
          <Input.Text.Currency formProps={formProps.totalCentsToSave} label="Goal Total" />
          <Input.Date
            formProps={formProps.targetCompletionDate}
            label="Target Completion Date"
            allowFutureDates
            autoFocus={autoFocusOn === 'targetCompletionDate'}
          />
        </>
      )}
      <MethodFields form={form} hasCalculator={version === 1} />
      <Text.ParagraphRegular color="qz-color-text-subtle">
        We skip any automatic transfer that would take your account below this balance.
      </Text.ParagraphRegular>
      <Button
        mt={2}
        mb={3}
        variant="secondary"
        iconLeft="delete"
        label="Delete Goal"
        isDisabled={isSubmitting}
        onPress={onDeleteGoal}
      />
    </EditGoalLayout>
  );
}

export function SavingsGoalEdit(props: Props) {
  const [{ data }] = useQuery({ query: SavingsGoalEditDocument });
  // The form can't be mounted earlier, since its initial values depend on the version.
  if (!data) return <PageLoader />;
  // Only the exact "on" slug gives the second version. No viewer, no cohort or any other slug
  // gives the first.
  const version = data.viewer?.openGoalsEdit?.slug === 'open-goals-edit_on' ? 2 : 1;
  // The key mounts a new form if the version changes; without it the form would keep the initial
  // values made for the other version.
  return <GoalForm key={version} version={version} {...props} />;
}
