import { SheetHeader } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { sheet } from '../screenEntry';

/**
 * The frame of a sheet that shows a sign-in page. The header has a "Cancel" button, because
 * dragging does not close the sheet.
 */
const signOnFrame = {
  isDraggable: false,
  hideDragHandle: true,
  scrollsItself: true,
  // The sign-in page already leaves room for the keyboard. If the sheet did the same, the page
  // would be cut off.
  allowKeyboardToOverlaySheet: true,
  renderHeader: ({ onRequestClose }: { onRequestClose: () => void }) => (
    <SheetHeader
      color="qz-color-surface-default"
      rightButton={{ text: 'Cancel', handler: onRequestClose }}
    />
  ),
};

export const authenticationSheets = [
  sheet(Route.AuthenticationModal_SSOSessionInitFailure),
  sheet(Route.AuthenticationModal_NoVelmorMoneyAccount, {
    props: (_, { onRequestClose }, { navigation }) => ({
      onRequestClose,
      navigateToCreateAccount: () => navigation.navigate(Route.Authentication_ChooseSignupIntent),
    }),
  }),
  sheet(Route.AuthenticationModal_CreateAccountSSO, { frame: signOnFrame }),
  sheet(Route.AuthenticationModal_LinkAccountSSO, {
    frame: signOnFrame,
    props: (params, { onRequestClose }, { navigation }) => ({
      ...params,
      onRequestClose,
      navigateToVerifyEmailThenLinkSSO: (verification) =>
        navigation.navigate(Route.Authentication_VerifyEmailThenLinkSSO, verification),
    }),
  }),
  sheet(Route.AuthenticationModal_LoginSSO, { frame: signOnFrame }),
  sheet(Route.AuthenticationModal_HowWeCalculatedSavings, {
    frame: { sheetBackgroundColor: 'qz-color-fill-default' },
  }),
];
