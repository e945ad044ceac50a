/*
 * Puts a typo check between a form and its `onSubmit`. The wrapped handler takes the e-mail
 * address from the values, looks for a correction and, if there is one, asks the user which
 * address is meant. `onSubmit` then receives either the original values or a copy with the
 * correction. Without an e-mail field, an address or a suggestion, the values go straight to
 * `onSubmit`.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Text, type FormInputs, type FormOptions } from '~/component-library';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { showAlert } from '~/navigation/helpers/showAlert';
import { detectTrailingTLDCharacters } from './detectTrailingTLDCharacters';
import { isDynamicFieldType, readFields, type DynamicValues, type FormField } from './DynamicField';
import { DynamicFormEmailValidationDocument } from './DynamicFormEmailValidation.generated';

export type DynamicSubmit = FormOptions<FormInputs>['onSubmit'];

interface Question {
  email: string;
  suggestion: string;
  formName: string;
  onSubmit: DynamicSubmit;
  valuesWithSuggestion: DynamicValues;
  valuesWithoutSuggestion: DynamicValues;
}

async function showInvalidModalAndSubmit({
  email,
  suggestion,
  formName,
  onSubmit,
  valuesWithSuggestion,
  valuesWithoutSuggestion,
}: Question) {
  trackEvent('Dynamic Form Email Validation Modal Shown', { formName });
  // Resolves only in the `onPress` of the two buttons, so the submit stays pending until the user
  // answers. That is why the alert has `canClose: false`: closing it without an answer would leave
  // the promise open.
  const values = await new Promise<DynamicValues>((resolve) => {
    const answer = (userAction: string, chosen: DynamicValues) => ({
      // Closes the alert before `onSubmit` is called, because submitting may open a screen or
      // another alert.
      shouldWait: false,
      onPress: () => {
        // Analytics receives the choice and the form's name, but not the address.
        trackEvent('Dynamic Form Email Validation Button Pressed', { userAction, formName });
        resolve(chosen);
      },
    });
    void showAlert({
      title: 'Your email may contain a typo',
      message: (
        <Box>
          <Text.ParagraphRegular align="center">Is your email:</Text.ParagraphRegular>
          <Text.ParagraphRegular align="center">{email}</Text.ParagraphRegular>
          <Text.ParagraphRegular align="center">or did you mean:</Text.ParagraphRegular>
          <Text.ParagraphRegular align="center" italic>{`${suggestion}?`}</Text.ParagraphRegular>
        </Box>
      ),
      canClose: false,
      buttons: [
        {
          text: 'Accept Change',
          variant: 'primary',
          ...answer('Accepted Change', valuesWithSuggestion),
        },
        {
          text: 'No, thanks',
          variant: 'secondary',
          ...answer('Declined Change', valuesWithoutSuggestion),
        },
      ],
    });
  });
  return onSubmit(values);
}

const findSuggestion = async (email: string) =>
  detectTrailingTLDCharacters(email) ??
  (await executeGraphQLQuery(DynamicFormEmailValidationDocument, { email })).data?.isEmailValid
    ?.suggestion;

/**
 * Returns a submit handler that first checks the form's first e-mail address for typos. The user
 * can accept or decline the correction before `onSubmit` is called.
 */
export function validateEmailBeforeSubmit({
  onSubmit,
  fields,
  formName,
}: {
  onSubmit: DynamicSubmit;
  fields: readonly FormField[];
  formName: string;
}): DynamicSubmit {
  const name = readFields(fields).find((field) =>
    isDynamicFieldType(field, ['FieldEmailConfig']),
  )?.name;
  // Returns the original handler itself, so forms without an e-mail field are not affected.
  if (name === undefined) return onSubmit;
  return async (values) => {
    const email = values[name];
    // An empty address is not an error here; whether the field is required is decided by the
    // form's validation.
    if (typeof email !== 'string' || !email) return onSubmit(values);
    const suggestion = await findSuggestion(email);
    if (!suggestion) return onSubmit(values);
    return showInvalidModalAndSubmit({
      email,
      suggestion,
      formName,
      onSubmit,
      valuesWithSuggestion: { ...values, [name]: suggestion },
      valuesWithoutSuggestion: values,
    });
  };
}
