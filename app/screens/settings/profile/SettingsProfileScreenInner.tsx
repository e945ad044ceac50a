/*
 * Lays out the profile settings as one scrolling page of cards. `useProfileForm` owns the editable
 * values: the personal fields and household switches share its state and are saved together from
 * the header. The other cards receive the viewer data or a navigation action and aren't part of
 * that form. When validation fails, the page scrolls back to the top, where the text fields are.
 */
import { useEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import {
  Box,
  Card,
  ContentRow,
  ContentRowSelectable,
  Input,
  KeyboardScrollBox,
  SafeAreaBox,
} from '~/component-library';
import { useSaveHeaderButton } from '~/components/header/useSaveHeaderButton';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { EarnedBadgesCard } from './EarnedBadgesCard';
import { SettingsProfileDeleteAndSecretAdminCard } from '../deletion/SettingsProfileDeleteAndSecretAdminCard';
import { PhoneVerificationInput } from '../phone/PhoneVerificationInput';
import { AccountSharingCard } from '../sharing/AccountSharingCard';
import { SettingsProfileIncomeCard } from './SettingsProfileIncomeCard';
import { SettingsProfileScreenInner_ViewerFragmentDoc } from './SettingsProfileScreenInner_viewer.generated';
import { HOUSEHOLD_FACTS, type HouseholdFact, useProfileForm } from './useProfileForm';
import { useSettingsProfileSecurity } from './useSettingsProfileSecurity';

export interface ProfileActions {
  /**
   * Passed on unchanged to the deletion card at the bottom of the page.
   */
  initiateDelete: boolean;
  navigateToSettingsProfileVelmorPassword: (params: { userEmail: string }) => void;
  navigateToAddIncome: () => void;
  setNavigationOptions: SetNavigationOptions;
}

interface Props extends ProfileActions {
  viewer: FragmentType<typeof SettingsProfileScreenInner_ViewerFragmentDoc>;
}

/**
 * `Object.keys` returns plain strings, so the cast restores the key type. The order of the entries
 * in `HOUSEHOLD_FACTS` is also the order of the switches, and a new entry there adds a row here.
 */
const FACTS = Object.keys(HOUSEHOLD_FACTS) as HouseholdFact[];

export function SettingsProfileScreenInner(props: Props) {
  // Unmasks the fragment for the fields read here. The child cards receive the same object and
  // unmask their own fragments from it.
  const viewer = getFragment(SettingsProfileScreenInner_ViewerFragmentDoc, props.viewer);
  const { formProps, errors, handleSubmit, isSubmitting, switchFor } = useProfileForm(viewer);
  // Holds extra content for the security card, or null if there is none; the border below "Change
  // Password" depends on that.
  const { settingsProfileSecurity } = useSettingsProfileSecurity();
  // The button sits in the navigation header, outside this component's tree, so the submit action
  // and progress are handed over through the navigation options.
  useSaveHeaderButton({
    setNavigationOptions: props.setNavigationOptions,
    inProgress: isSubmitting,
    onSave: () => void handleSubmit(),
  });

  // Scrolls up to the invalid field. The user may have scrolled past it, because "Save" is in the
  // header.
  const scroller = useRef<ScrollViewInstance>(null);
  // Reduces the messages to one boolean, so the effect runs when errors first appear and not on
  // each change to them. If two fields are invalid and the user corrects one, the value stays true
  // and the page doesn't jump while they type.
  const hasError = Object.values(errors).some(Boolean);
  useEffect(() => {
    if (hasError) scroller.current?.scrollTo({ y: 0 });
  }, [hasError]);

  // Taps on rows and buttons work while the keyboard is open, because `keyboardShouldPersistTaps`
  // is "handled"; otherwise the first tap would only close the keyboard.
  return (
    <KeyboardScrollBox
      ref={scroller}
      flex={1}
      backgroundColor="qz-color-surface-subtle"
      keyboardShouldPersistTaps="handled"
    >
      <SafeAreaBox edges={['bottom']}>
        <Box p={2} gap={3}>
          <Card title="About you">
            <Box p={2} gap={2}>
              <Input.Text label="Full Name" autoComplete="name" formProps={formProps.name} />
              <Input.Text.Email label="Email Address" formProps={formProps.email} />
              {/* Removes the margin of the phone number's field, because the other fields have
                  none. */}
              <Box m={-0.75}>
                <PhoneVerificationInput
                  placeholder="Add your number"
                  verificationCategory="ChatBot"
                  formProps={formProps.phoneNumber}
                />
              </Box>
              <Input.Text.Numeric label="Postal Code" formProps={formProps.postalCode} />
            </Box>
          </Card>
          <EarnedBadgesCard viewer={viewer} />
          <Card title="Your household">
            {FACTS.map((fact, index) => (
              <ContentRowSelectable
                key={fact}
                input="switch"
                label={HOUSEHOLD_FACTS[fact]}
                border={index < FACTS.length - 1}
                formProps={switchFor(fact)}
              />
            ))}
          </Card>
          <Card title="Security">
            <ContentRow
              label="Change Password"
              icon="protect"
              indicator="chevronRight"
              border={settingsProfileSecurity !== null}
              onPress={() =>
                props.navigateToSettingsProfileVelmorPassword({ userEmail: viewer.email })
              }
            />
            {settingsProfileSecurity}
          </Card>
          <SettingsProfileIncomeCard navigateToAddIncome={props.navigateToAddIncome} />
          <AccountSharingCard viewer={viewer} />
          <SettingsProfileDeleteAndSecretAdminCard
            viewer={viewer}
            initiateDelete={props.initiateDelete}
          />
        </Box>
      </SafeAreaBox>
    </KeyboardScrollBox>
  );
}
