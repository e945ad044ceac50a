/*
 * Shows the form for editing one savings goal as soon as a query for that goal has answered.
 * `SavingsGoalEdit` chooses the goal to edit and one of two form versions, depending on a slug in
 * the answer. Each version fixes its initial values, passes them to `useEditForm` and renders the
 * shared `GoalForm`, which keeps no state of its own and works on the returned form object. Both
 * versions pass `onBackButtonPress` to the hook as `onSaved`, so a successful save and a plain
 * back press leave the screen by the same callback.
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
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { useFormQuery } from '~/graphql/useFormQuery';
import { isSavingsFinancialGoal, type SavingsGoal } from '~/models/goals/goalKinds';
import { readGoal } from '~/models/goals/readGoal';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { askBeforeLeaving } from './askBeforeLeaving';
import { getInitialForm } from './editValues';
import { MethodFields } from './MethodFields';
import { SavingsGoalEditDocument } from './SavingsGoalEdit.generated';
import { useEditForm, type EditForm } from './useEditForm';

interface Props {
  goal: SavingsGoal;
  /**
   * Has an effect only while the goal has a target, because the date input is not rendered for an
   * open goal.
   */
  autoFocusOn?: 'targetCompletionDate' | undefined;
  onBackButtonPress: () => void;
  onDeleteGoal: () => void;
}

/**
 * Used both while loading and for the form, so the title and frame stay the same when the goal
 * arrives. Only the header buttons and the content differ.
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
    <ContentContainer safeBottom p={3} gap={2}>
      {children}
    </ContentContainer>
  </KeyboardAvoidingView>
);

interface FormProps extends Props {
  /**
   * Decides the wording of the question asked on leaving and whether `MethodFields` gets its
   * calculator, which is for version 1 only.
   */
  version: 1 | 2;
  form: EditForm;
  /**
   * Passed by version 2 only. Without it, this form offers no choice between an open goal and a
   * target.
   */
  goalTypeField?: ReactNode;
}

function GoalForm({
  version,
  form,
  goalTypeField,
  autoFocusOn,
  onBackButtonPress,
  onDeleteGoal,
}: FormProps) {
  const { formProps, isOpen, isClean, isSubmitting, errors, handleSubmit } = form;
  const onSave = () => void handleSubmit();

  // Leaves at once if nothing has changed, and otherwise asks first. The check of `isSubmitting`
  // has to come before the one of `isClean`, because `isClean` is also true during a submit. In
  // the other order, a back press during a save would leave the screen, and the save would call
  // `onBackButtonPress` again when it succeeds.
  const goBack = () => {
    // Entries without a message do not count, so a field that has become valid again is left out.
    const numberOfErrors = Object.values(errors).filter(Boolean).length;
    if (isSubmitting) return;
    if (isClean) onBackButtonPress();
    else askBeforeLeaving({ version, numberOfErrors, onSave, onLeave: onBackButtonPress });
  };
  // Subscribes again after each render, so that `goBack` sees the form's current values.
  useFocusEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      // Tells Android that the press has been handled. Otherwise the default back action would
      // follow, and the user would leave without being asked.
      return true;
    });
    // Without this, handlers from earlier renders would pile up and answer a back press with
    // outdated values.
    return () => subscription.remove();
  });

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
      {goalTypeField}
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

/** In this version of the edit form, every goal must have a target. */
function SavingsGoalEditV1(props: Props) {
  // The function passed to `useState` runs on the first render only, so a later change of
  // `props.goal` does not alter the values that the form started from.
  const [initialValues] = useState(() => getInitialForm(props.goal, 1));
  const form = useEditForm(props.goal, initialValues, props.onBackButtonPress);
  return <GoalForm {...props} version={1} form={form} />;
}

/** In this version of the edit form, the user chooses whether the goal has a target. */
function SavingsGoalEditV2(props: Props) {
  // An open goal starts as "open" here, and a goal without a total starts with 100_000 cents, so
  // the amount is already filled in if the user switches to a target.
  const [initialValues] = useState(() => getInitialForm(props.goal, 2));
  const form = useEditForm(props.goal, initialValues, props.onBackButtonPress);
  // Put back when the user switches to "open", which hides both inputs. For example, an open goal
  // starts with 100_000 cents; the user picks "target", enters 250_000 and picks "open" again. The
  // total returns to 100_000, so the hidden amount does not count as an unsaved change.
  const { totalCentsToSave, targetCompletionDate } = initialValues;
  return (
    <GoalForm
      {...props}
      version={2}
      form={form}
      goalTypeField={
        <Input.Radio
          formProps={form.formProps.targetGoalType}
          label="Goal Type"
          verticalAlign="top"
          size="small"
          onChange={(type) =>
            type === 'open' && form.updateValues({ totalCentsToSave, targetCompletionDate })
          }
        />
      }
    />
  );
}

/**
 * Mounts neither version before the query has answered, because both take their initial values
 * from the goal on their first render. Mounted earlier, the form would keep the values of the goal
 * passed in by the caller.
 */
export function SavingsGoalEdit({ goal: known, ...props }: Props) {
  const [{ data }] = useFormQuery({
    query: SavingsGoalEditDocument,
    variables: { goalId: known.id },
  });
  // There are no edits to lose yet, so the back button leaves without a question.
  if (!data) {
    return (
      <EditGoalLayout
        headerLeft={<BackButton_Deprecated onPress={props.onBackButtonPress} />}
        headerRight={null}
      >
        <PageLoader />
      </EditGoalLayout>
    );
  }
  const read = data.viewer?.financialGoalFeature?.goal;
  const current = read && readGoal(read);
  // If the goal is already closed, the form shows its last known values. Saving them fails with an
  // error.
  const goal = current && isSavingsFinancialGoal(current) ? current : known;
  // Any other slug, and also an answer without a viewer, leads to version 1.
  return data.viewer?.openGoalsEdit?.slug === 'open-goals-edit_on' ? (
    <SavingsGoalEditV2 {...props} goal={goal} />
  ) : (
    <SavingsGoalEditV1 {...props} goal={goal} />
  );
}
