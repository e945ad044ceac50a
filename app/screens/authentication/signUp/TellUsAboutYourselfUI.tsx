/*
 * Draws the name step: two text fields, a Continue button and, if needed, a warning about accounts
 * that already exist on the device. It is purely presentational; form state, focus refs and
 * handlers come from the caller. The warning sits in the footer above the button and does not
 * block it, so the user can still sign up.
 */
import type { ComponentProps, Ref } from 'react';
import {
  Box,
  Button,
  Input,
  ScreenTitle,
  useMediaQueries,
  type TextFieldHandle,
} from '~/component-library';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { ExistingAccountWarning } from './ExistingAccountWarning';

type FieldProps = ComponentProps<typeof Input.Text>['formProps'];

interface Props {
  appName: string;
  /**
   * Null hides the warning. An empty array would not, because it is truthy, so the caller must
   * pass null when there are no accounts.
   */
  existingAccountForDevice: string[] | null;
  firstNameInput: Ref<TextFieldHandle>;
  lastNameInput: Ref<TextFieldHandle>;
  formProps: { firstName: FieldProps; lastName: FieldProps };
  handleSubmit: () => void;
  firstNameOnFocus: () => void;
  lastNameOnFocus: () => void;
}

export function TellUsAboutYourselfUI({
  appName,
  existingAccountForDevice,
  firstNameInput,
  lastNameInput,
  formProps,
  handleSubmit,
  firstNameOnFocus,
  lastNameOnFocus,
}: Props) {
  const { isSmallScreen } = useMediaQueries();
  // Checks only that both fields contain something. A name of spaces enables the button and is
  // refused later by the form's validation.
  const isIncomplete = !formProps.firstName.value || !formProps.lastName.value;
  return (
    <AuthenticationPage
      footer={
        <>
          {existingAccountForDevice && (
            <ExistingAccountWarning existingAccounts={existingAccountForDevice} />
          )}
          <Button
            width="full-width"
            size={isSmallScreen ? 'medium' : 'large'}
            label="Continue"
            isDisabled={isIncomplete}
            onPress={handleSubmit}
          />
        </>
      }
    >
      <ScreenTitle
        align="left"
        title="What’s your name?"
        description={`Please enter your full, legal name below to get started with ${appName}`}
      />
      <Box mt={3} gap={2}>
        <Input.Text
          formProps={formProps.firstName}
          inputRefProp={firstNameInput}
          type="givenName"
          label="First Name"
          returnKeyType="next"
          onFocus={firstNameOnFocus}
        />
        <Input.Text
          formProps={formProps.lastName}
          inputRefProp={lastNameInput}
          type="familyName"
          label="Last Name"
          returnKeyType="done"
          onFocus={lastNameOnFocus}
        />
      </Box>
    </AuthenticationPage>
  );
}
