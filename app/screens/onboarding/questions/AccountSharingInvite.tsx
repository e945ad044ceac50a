/*
 * Collects a first name and an email and invites that person to share the account. Both the footer
 * button and the keyboard's submit key on the email field go through the form's submit handler,
 * which sends the invitation, then tracks it, then continues. The "Maybe later" link skips the
 * form and continues after tracking a different event. Marital status changes the wording, while
 * the variant picks the panel below the fields.
 */
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  Card,
  CardSectionHeader,
  ContentRow,
  Input,
  Link,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  Text,
  useForm,
} from '~/component-library';
import { useFieldFocus } from '~/components/authentication/useFieldFocus';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { handleMutationError } from '~/graphql/handleMutationError';
import { inviteToOrganization } from '~/mutations/sharing/inviteToOrganization';
import { VerticalMilestoneTimeline, type Milestone } from './VerticalMilestoneTimeline';

const BENEFITS = [
  'See your household finances clearly',
  'Stay organized without extra work',
  'Save towards shared goals',
];

/**
 * The type annotation checks icon names and keeps 'inProgress' from widening to string. Just the
 * first step carries a status, so the timeline highlights the invitation and mutes the two later
 * steps. Texts must stay distinct, because the timeline uses them as React keys.
 */
const NEXT_STEPS: Milestone[] = [
  { icon: 'personAdd', status: 'inProgress', text: 'Invite them to join you' },
  { icon: 'accountCircle', text: 'They create their own login' },
  { icon: 'budget', text: 'Budget and plan together' },
];

const Benefits = () => (
  <Card
    variant="secondary"
    sectionHeader={<CardSectionHeader variant="informational" label="Benefits include:" />}
  >
    {BENEFITS.map((text) => (
      <ContentRow key={text} icon="check" label={{ text, numberOfLines: 2 }} />
    ))}
  </Card>
);

interface Props {
  variant: 'benefits' | 'nextSteps';
  isMarried: boolean;
  onContinue: () => void;
}

export function AccountSharingInvite({ variant, isMarried, onContinue }: Props) {
  // Shared by the invited and skipped events, so both outcomes can be compared by the same variant
  // and marital status.
  const properties = { entryPoint: 'onboarding', variant, isMarried };
  const [emailField, focusEmail] = useFieldFocus();
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      firstName: Input.Text.config({
        required: 'First name is required',
        validateOnChange: false,
        onSubmitEditing: focusEmail,
      }),
      email: Input.Text.Email.config({
        required: 'Email is required',
        validateOnChange: false,
        // The arrow function delays reading `handleSubmit` until the user submits. The constant is
        // still being assigned while this config is built, so passing it directly would throw a
        // ReferenceError.
        onSubmitEditing: () => void handleSubmit(),
      }),
    },
    async onSubmit({ firstName, email }) {
      try {
        await inviteToOrganization({ name: firstName, email });
      } catch (error) {
        // Returning here keeps a failed invitation from being tracked as shared and keeps the user
        // on this screen. The handler's result goes back to the form as the result of the submit.
        return handleMutationError(error);
      }
      trackEvent('Account Shared Mobile', properties);
      return onContinue();
    },
  });
  // Needs no valid input, since it never touches the form: a user with two empty fields can still
  // move on.
  const skip = () => {
    trackEvent('Account Sharing Invite Skipped', properties);
    onContinue();
  };

  return (
    <ScrollBoxWithFooter_Deprecated
      keyboardShouldPersistTaps="handled"
      footer={
        <OnboardingFooterButton
          label="Share my account"
          isLoading={isSubmitting}
          onPress={() => void handleSubmit()}
          footerButtonMarginBottom={2}
          link={<Link alignSelf="center" label="Maybe later" onPress={skip} />}
        />
      }
    >
      <Box ph={3} pb={2} gap={2}>
        <ScreenTitle
          title={
            isMarried
              ? 'Invite your partner to\nVelmor Money'
              : 'Collaborate on your money together'
          }
          description="One account, two logins, no extra charge."
        />
        {!isMarried && (
          <Text.LabelRegular weight="demibold">Who would you like to invite?</Text.LabelRegular>
        )}
        <Input.Text
          label={isMarried ? "Partner's First Name" : 'First Name'}
          placeholder="Enter here..."
          autoComplete="off"
          returnKeyType="next"
          formProps={formProps.firstName}
        />
        <Input.Text.Email
          label={isMarried ? "Partner's Email" : 'Email'}
          placeholder="Enter here..."
          autoComplete="off"
          inputRefProp={emailField}
          returnKeyType="done"
          formProps={formProps.email}
        />
        {variant === 'nextSteps' ? <VerticalMilestoneTimeline steps={NEXT_STEPS} /> : <Benefits />}
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
