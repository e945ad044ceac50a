/*
 * Draws a setup step for one kind of recurring charge, as a checkbox list with a spinner while
 * loading and a message when nothing was found. `useGetUISubscriptionFormState` turns the charges
 * into rows, header labels and the button text, and the component only arranges them. Selecting is
 * optional: the continue button depends on loading alone, so an empty list does not stop the
 * setup.
 */
import {
  Box,
  ContentRowSelectable,
  Pictogram,
  ServiceLogo,
  Spinner,
  Text,
} from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';
import { BudgetWorkFlowTemplate } from '../frame/BudgetWorkFlowTemplate';
import { ContinueButton, FooterLink, type StepProps } from '../frame/footerControls';
import { type ChargeList, useGetUISubscriptionFormState } from './useGetUISubscriptionFormState';

const BudgetWorkflowEmptyState = ({ screen }: { screen: string }) => (
  <Box p={3} gap={1} alignItems="center">
    <Pictogram name="missingBills" />
    <Text.LabelRegular align="center">We didn’t detect any {screen}.</Text.LabelRegular>
    <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
      Think something is missing? You’ll have the chance to add recurring expenses manually on the
      summary screen.
    </Text.ParagraphRegular>
  </Box>
);

/**
 * Reassures the user in an alert and changes nothing, because charges can be added later on the
 * summary screen.
 */
const SomethingMissingLink = () => (
  <FooterLink
    label="Something Missing?"
    onPress={() =>
      void showAlert({
        title: 'Something Missing?',
        message:
          'Not to worry! It may be under a different recurring expense type that you’ll review on a screen coming up soon. You’ll also have the chance to add manual recurring expenses on the summary screen using the “Add A Missing Bill” link.',
        buttons: [{ text: 'Thanks!', variant: 'primary' }],
      })
    }
  />
);

/**
 * Each row brings its own `formProps`, which link the checkbox to the selection, so this list
 * keeps no state. The last row has no border: of three rows, those at index 0 and 1 have one.
 */
const SubscriptionContentRowForm = ({
  contentRows,
}: Pick<ReturnType<typeof useGetUISubscriptionFormState>, 'contentRows'>) =>
  contentRows.map(({ charge, description, formProps }, index) => (
    <ContentRowSelectable
      key={charge.id}
      input="checkbox"
      logo={<ServiceLogo subscription={charge.subscription} size={36} />}
      label={charge.name}
      description={{ text: description, numberOfLines: 2 }}
      formProps={formProps}
      border={index < contentRows.length - 1}
    />
  ));

interface Props extends StepProps, ChargeList {
  /**
   * While true, the spinner replaces both the rows and the empty message, so the user is not told
   * that nothing was detected before the charges have loaded. It also disables the continue
   * button, which keeps the user from passing a list not yet seen.
   */
  fetching: boolean;
  headingText: string;
  paragraphText: string;
  /**
   * Shown only if there are rows.
   */
  bannerText: string;
  /** The kind of charge, which completes "We didn't detect any …" if the list is empty. */
  screen: string;
}

/**
 * A setup step that lists one kind of recurring charge. The user selects the charges that count for
 * the bills budget.
 */
export function IdentifyCharges({ fetching, ...step }: Props) {
  // Receives all the props except `fetching`, so the form state does not depend on loading; this
  // component alone handles that.
  const { sectionHeader, contentRows, buttonWithSubscriptionsText } =
    useGetUISubscriptionFormState(step);
  // Also controls the banner and the "Something Missing?" link. An empty list needs neither, as
  // its message already mentions adding expenses by hand.
  const hasRows = contentRows.length > 0;

  return (
    <BudgetWorkFlowTemplate
      headingText={step.headingText}
      paragraphText={step.paragraphText}
      bannerText={hasRows ? step.bannerText : undefined}
      sectionHeaderLeftLabel={sectionHeader.leftLabel}
      sectionHeaderRightLabel={sectionHeader.rightLabel}
      footer={
        <>
          <ContinueButton
            label={buttonWithSubscriptionsText}
            isDisabled={fetching}
            onPress={step.onContinue}
          />
          {hasRows && <SomethingMissingLink />}
        </>
      }
    >
      {fetching && (
        <Box p={4} alignItems="center">
          <Spinner />
        </Box>
      )}
      {!fetching &&
        (hasRows ? (
          <SubscriptionContentRowForm contentRows={contentRows} />
        ) : (
          <BudgetWorkflowEmptyState screen={step.screen} />
        ))}
    </BudgetWorkFlowTemplate>
  );
}
