/*
 * Covers the settings routes: appearance, help, notifications, profile, phone number, account
 * sharing and account deletion. The types say what a caller must pass, and the `settings` map says
 * which module to import when a route is opened. Where a route opens a flow, its loader resolves
 * to a navigator and the `_Main` or step routes resolve to the screens. Param types shared by such
 * a pair are declared once at the top or imported from the screen concerned.
 */
import { Route } from '~/navigation/helpers/Route';
import type { CloseScreenParams } from '~/screens/settings/deletion/CloseSmartSavingsButton';
import type { SignedInHelp } from '~/screens/settings/help/SettingsHelpScreen';
import type { PhoneVerification } from '~/screens/settings/phone/VerifyPhoneNumberScreen';
import type { ScreenLoaders } from '../screenTypes';

/**
 * With the action "delete", the profile page immediately opens the dialog for deleting the user's
 * app account.
 */
type ProfileParams = { action?: string | undefined } | undefined;

/**
 * Used by both the phone number modal and its change step, so the callbacks must be supplied to
 * each. `phoneNumber` may be `undefined`, but the key itself is required: a caller without a
 * number has to say so explicitly. The two callbacks are functions, which JSON cannot carry, so
 * these params have to come from running code.
 */
interface PhoneParams {
  phoneNumber: string | undefined;
  verificationCategory: string;
  onCompleted: (number: string) => void;
  returnToParent: () => void;
}

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.HomeStack_SettingsAppAppearance]: undefined;
    [Route.SettingsAppAppearance_Main]: undefined;
    [Route.HomeStack_SettingsHelp]: SignedInHelp;
    /**
     * Closing behaviour is optional at two levels, as both the object and the flag can be missing.
     * The screen has to treat a missing flag and missing params alike.
     */
    [Route.AppModal_SettingsNotifications]: { returnHomeOnClose?: boolean } | undefined;
    [Route.HomeStack_SettingsProfile]: ProfileParams;
    /**
     * Same type as the outer profile route, so an `action` can be given to the navigator or
     * directly to the main page.
     */
    [Route.SettingsProfile_Main]: ProfileParams;
    [Route.SettingsProfile_VelmorPassword]: { userEmail: string };
    [Route.AppModal_PhoneNumber]: PhoneParams;
    [Route.PhoneNumber_Change]: PhoneParams;
    [Route.PhoneNumber_Verify]: PhoneVerification;
    [Route.AppModal_AccountSharing]: undefined;
    [Route.AccountSharing_InviteScreen]: undefined;
    [Route.AccountSharing_InviteConfirmationScreen]: { name: string; email: string };
    [Route.AppModal_DeleteAppAccount]: undefined;
    [Route.DeleteAppAccount_Main]: undefined;
    [Route.DeleteAppAccount_DeleteMyAccount]: undefined;
    /**
     * The type comes from the button module under `settings/deletion`, while the component is
     * loaded from `components/goals`. Changing the params means keeping both places in step.
     */
    [Route.DeleteAppAccount_CloseSmartSavings]: CloseScreenParams;
    [Route.DeleteAppAccount_SettleBalance]: { balance: number };
    [Route.DeleteAppAccount_ReadyToGo]: undefined;
  }
}

/**
 * Every value is a function, so building this object runs no import. A loader that fails rejects
 * its promise, and handling that is left to the caller.
 */
export const settings = {
  [Route.HomeStack_SettingsAppAppearance]: async () =>
    (await import('../settings/SettingsAppAppearanceNavigator')).SettingsAppAppearanceNavigator,
  [Route.SettingsAppAppearance_Main]: async () =>
    (await import('~/screens/settings/appearance/SettingsAppAppearanceScreen'))
      .SettingsAppAppearanceScreen,
  [Route.HomeStack_SettingsHelp]: async () =>
    (await import('~/screens/settings/help/SettingsHelpScreen')).SettingsHelpScreen,
  [Route.AppModal_SettingsNotifications]: async () =>
    (await import('~/screens/settings/notifications/SettingsNotificationsScreen'))
      .SettingsNotificationsScreen,
  [Route.HomeStack_SettingsProfile]: async () =>
    (await import('../settings/SettingsProfileNavigator')).SettingsProfileNavigator,
  [Route.SettingsProfile_Main]: async () =>
    (await import('~/screens/settings/profile/SettingsProfileScreen')).SettingsProfileScreen,
  // The route key and the export differ in name: this one opens `SettingsPasswordResetScreen`,
  // which is the name to search for when changing it.
  [Route.SettingsProfile_VelmorPassword]: async () =>
    (await import('~/screens/settings/profile/SettingsPasswordResetScreen'))
      .SettingsPasswordResetScreen,
  [Route.AppModal_PhoneNumber]: async () =>
    (await import('../settings/PhoneNumberNavigator')).PhoneNumberNavigator,
  [Route.PhoneNumber_Change]: async () =>
    (await import('~/screens/settings/phone/ChangePhoneNumberScreen')).ChangePhoneNumberScreen,
  [Route.PhoneNumber_Verify]: async () =>
    (await import('~/screens/settings/phone/VerifyPhoneNumberScreen')).VerifyPhoneNumberScreen,
  [Route.AppModal_AccountSharing]: async () =>
    (await import('../settings/AccountSharingNavigator')).AccountSharingNavigator,
  [Route.AccountSharing_InviteScreen]: async () =>
    (await import('~/screens/settings/sharing/AccountSharingInviteScreen'))
      .AccountSharingInviteScreen,
  [Route.AccountSharing_InviteConfirmationScreen]: async () =>
    (await import('~/screens/settings/sharing/AccountSharingInviteConfirmationScreen'))
      .AccountSharingInviteConfirmationScreen,
  [Route.AppModal_DeleteAppAccount]: async () =>
    (await import('../settings/DeleteAppAccountNavigator')).DeleteAppAccountNavigator,
  [Route.DeleteAppAccount_Main]: async () =>
    (await import('~/screens/settings/deletion/DeleteAppAccountMain')).DeleteAppAccountMain,
  [Route.DeleteAppAccount_DeleteMyAccount]: async () =>
    (await import('~/screens/settings/deletion/DeleteMyAccount')).DeleteMyAccount,
  [Route.DeleteAppAccount_CloseSmartSavings]: async () =>
    (await import('~/components/goals/CloseSmartSavings')).CloseSmartSavings,
  [Route.DeleteAppAccount_SettleBalance]: async () =>
    (await import('~/screens/settings/deletion/SettleBalance')).SettleBalance,
  [Route.DeleteAppAccount_ReadyToGo]: async () =>
    (await import('~/screens/settings/deletion/ReadyToGo')).ReadyToGo,
} satisfies ScreenLoaders;
