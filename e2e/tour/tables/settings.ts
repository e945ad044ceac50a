/*
 * Maps the settings screens, from the drawer to the deletion of an account, to the steps and flag
 * values that show them. `profile`, `phone` and `checklist` are paths that several entries extend.
 * The deletion entries depend on the user as much as on the steps: `checklist` ends at the
 * deletion checklist for `user`, but at the ready screen for the new user. `settled` changes the
 * state of `user` on the service before it returns its steps.
 */
import type { ServiceAccess } from '../Stop.ts';
import { fill, link, nothing, open, press, see, type Tour } from '../steps.ts';

const profile = open('HomeStack_SettingsProfile');
/**
 * Also the ground for the verification entry, which opens `PhoneNumber_Verify` on top with a ready
 * number and callbacks that do nothing, so no number has to be submitted.
 */
const phone = [profile, press('Phone Number input')];
/**
 * `settled` sends this same address, so the account that is settled is the one the deletion
 * entries run as.
 */
const user = 'leaving@example.com';
const checklist = [open('AppModal_DeleteAppAccount'), press('Continue')];
/**
 * The help entry spreads these values and adds an empty list of data sharing preferences.
 */
const help = { email: 'sam@example.com', shouldShowCanny: true };

async function settled({ service }: ServiceAccess) {
  // Has to finish before the checklist is opened, because the path continues with 'Close Financial
  // Goals' instead of 'Learn More', the press that leads to the balance still to be settled.
  await service('POST', '/test/savingsAccount/settle', { user });
  return [...checklist, press('Close Financial Goals')];
}

/**
 * The two invitation entries come from mapping over 'on' and 'off', where one string is both the
 * entry's name and the value of its flag. The drawer's 'without widgets' entry turns 'dark-mode'
 * off but 'dark-mode-device' on, while 'fewest rows' turns both off along with three other flags.
 */
export const tour: Tour = {
  HomeDrawer_Main: [
    { steps: [link('/settings'), see('Refer a friend')] },
    {
      name: 'without widgets',
      user: 'new@example.com',
      variants: { 'dark-mode': 'off', 'dark-mode-device': 'on' },
      steps: [link('/settings'), see('Log Out')],
    },
    {
      name: 'fewest rows',
      leavesTraces: true,
      variants: {
        'account-sharing-settings-panel': 'off',
        'dark-mode': 'off',
        'dark-mode-device': 'off',
        'referral-button-emphasis': 'off',
        'widgets-in-settings': 'off',
      },
      steps: [link('/settings'), see('Refer a friend')],
    },
  ],
  HomeStack_SettingsAppAppearance: { hosts: 'the choice of appearance' },
  SettingsAppAppearance_Main: { steps: [open('HomeStack_SettingsAppAppearance')] },
  HomeStack_SettingsHelp: { params: { ...help, dataSharingPreferences: [] } },
  AppModal_SettingsNotifications: [
    {},
    {
      name: 'consolidated',
      user: 'new@example.com',
      variants: { 'notifications-screen-consolidated-settings-03-24': 'on' },
    },
  ],
  HomeStack_SettingsProfile: { hosts: 'the profile' },
  SettingsProfile_Main: [
    { steps: [profile] },
    { name: 'its end', user: 'new@example.com', steps: [profile, see('Delete My Account')] },
  ],
  SettingsProfile_VelmorPassword: { steps: [profile, press('Change Password')] },
  AppModal_PhoneNumber: { hosts: 'the change of the phone number' },
  PhoneNumber_Change: { steps: phone },
  PhoneNumber_Verify: {
    steps: [
      ...phone,
      open('PhoneNumber_Verify', {
        phoneNumber: '(212) 555 0123',
        verificationCategory: 'ChatBot',
        onCompleted: nothing,
        onCancel: nothing,
      }),
    ],
  },
  AppModal_AccountSharing: { hosts: 'the invitation' },
  AccountSharing_InviteScreen: ['on', 'off'].map((name) => ({
    name,
    variants: { 'account-sharing-settings-panel': name },
    steps: [open('AppModal_AccountSharing')],
  })),
  AccountSharing_InviteConfirmationScreen: {
    changesData: true,
    user: 'new@example.com',
    steps: [
      open('AppModal_AccountSharing'),
      fill('Full name', 'Parker Haddad'),
      fill('Email address', 'partner@example.com'),
      fill('Re-enter email address', 'partner@example.com'),
      press('Share my account'),
    ],
  },
  AppModal_DeleteAppAccount: { hosts: 'the checklist before a deletion' },
  DeleteAppAccount_Main: { user, steps: [open('AppModal_DeleteAppAccount')] },
  DeleteAppAccount_DeleteMyAccount: { user, steps: checklist },
  DeleteAppAccount_SettleBalance: { user, steps: [...checklist, press('Learn More')] },
  DeleteAppAccount_CloseSmartSavings: { user, changesData: true, steps: settled },
  DeleteAppAccount_ReadyToGo: { user: 'new@example.com', steps: checklist },
};
