/*
 * Collects the last personal details for a loan application and submits them. One form holds the
 * birthdate, SSN, phone number and two consent boxes; the earlier answers arrive through the
 * props. On submit, the handler from `useLeadSubmission` joins both sets of data, sends them and
 * picks the next screen. The two consents reach their boxes through separate value and change
 * handlers, while the text inputs take their form props whole.
 */
import { DateTime } from 'luxon';
import {
  Box,
  Button,
  Checkbox,
  Input,
  InputGroup,
  isPhoneNumberValid,
  Text,
  useForm,
} from '~/component-library';
import {
  extraValidatePhone,
  isPhoneValidForLoans,
  validateBirthdate,
} from '~/models/offers/loanRules';
import { formatPhoneNumber } from '~/utilities/text/formatPhoneNumber';
import { FooterBar } from '../application/FooterBar';
import { StepScreenWrapper } from '../application/StepScreenWrapper';
import { DocumentsConsent } from './DocumentsConsent';
import type { SubmitProps } from './SubmitProps';
import { useLeadSubmission } from './useLeadSubmission';

/**
 * Leaves the phone field empty if the given number is toll-free, because loans do not accept such
 * numbers. A mistyped number stays, so that the user can correct it.
 */
function getInitialPhoneNumber(given: string | null | undefined): string {
  // An absent number becomes an empty string, since the field needs text as its initial value.
  // Validity is checked before formatting, so a mistyped number comes back exactly as given.
  if (!given || !isPhoneNumberValid(given)) return given ?? '';
  const shown = formatPhoneNumber(given);
  // The loan rule is applied to the formatted number, which is the same text that the field will
  // show.
  return isPhoneValidForLoans(shown) ? shown : '';
}

const SSN = 'Social Security Number';
/**
 * Nine digits and the two hyphens between their groups. The hyphens are removed again before the
 * number is sent.
 */
const SSN_LENGTH = 11;
const COMMUNICATION = 'I have read, understand, and agree to the Communication Consent.';
const CONFIRMATION = { required: 'Confirmation is required' };

/**
 * The submit button stays disabled until each of the five form values is truthy, so an empty text,
 * a missing date or an unticked box blocks it. A filled field can still be invalid; that is left
 * to the validation of the single inputs.
 */
export function VelmorLoansSubmitUI(props: SubmitProps) {
  const { address, initialPhoneNumber, onOpenLink, onClickCommunicationConsent } = props;
  // The birthdate is not checked while it is being typed, because a half-written date would show
  // an error at once. It is checked when the user leaves the field and again before submitting.
  // `useLeadSubmission` is a hook called inside this object, so it must run on every render and
  // cannot move into a condition or callback.
  const { formProps, values, isSubmitting, handleSubmit } = useForm({
    inputs: {
      dob: Input.Text.Date.config({
        required: 'Birthdate is required',
        maxDate: DateTime.local().toISODate(),
        validateDate: validateBirthdate,
        validateOnChange: false,
        validateOnBlur: true,
        validateBeforeSubmit: true,
      }),
      ssn: Input.Text.Ssn.config({ required: 'SSN is required', maxLength: SSN_LENGTH }),
      phoneNumber: Input.Text.PhoneNumber.config({
        required: 'Phone Number is required',
        initialValue: getInitialPhoneNumber(initialPhoneNumber),
        extraValidate: extraValidatePhone,
      }),
      consentedToVelmorLoansDisclosures: Input.Checkbox.config(CONFIRMATION),
      communicationConsentConfirmation: Input.Checkbox.config(CONFIRMATION),
    },
    onSubmit: useLeadSubmission(props),
  });
  // `DocumentsConsent` and `Checkbox` take a checked flag and a change handler instead of
  // `formProps`, so the two fields are picked out here. The submit handler reads neither of them;
  // they act as a gate in front of it.
  const documents = formProps.consentedToVelmorLoansDisclosures;
  const communication = formProps.communicationConsentConfirmation;

  return (
    <StepScreenWrapper
      isScrollable
      isKeyboardAvoiding
      title="Complete & Submit Your Information"
      body={
        <Box ph={3} gap={3}>
          <InputGroup>
            <Input.Text.Date
              label="Date of Birth"
              placeholder="MM/DD/YYYY"
              formProps={formProps.dob}
            />
            <Input.Text.Ssn
              label={values.ssn ? SSN : undefined}
              placeholder={SSN}
              accessibilityLabel={SSN}
              maskLeadingCharacters
              formProps={formProps.ssn}
            />
            <Input.Text.PhoneNumber label="Phone Number" formProps={formProps.phoneNumber} />
          </InputGroup>
          <DocumentsConsent
            state={address.state_province}
            isChecked={documents.value}
            onChange={documents.onChange}
            onOpenLink={onOpenLink}
          />
          <Checkbox
            size="small"
            verticalAlign="top"
            label={COMMUNICATION}
            accessibilityLabel={COMMUNICATION}
            inlineLinks={[{ label: 'Communication Consent', onPress: onClickCommunicationConsent }]}
            isChecked={communication.value}
            onChange={communication.onChange}
          />
        </Box>
      }
      footerBar={
        <FooterBar>
          <Text.CaptionRegular align="center" color="qz-color-text-subtle">
            Submitting this won’t affect your credit score
          </Text.CaptionRegular>
          <Button
            label="See What's Available"
            isDisabled={!Object.values(values).every(Boolean)}
            isLoading={isSubmitting}
            onPress={() => void handleSubmit()}
          />
        </FooterBar>
      }
    />
  );
}
