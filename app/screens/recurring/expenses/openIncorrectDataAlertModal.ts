/*
 * Opens an alert for users who miss a charge in their expenses. Its single button leads to the
 * recurring tab in `upcoming` mode, where charges can be added or edited.
 */
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';

export const openIncorrectDataAlertModal = (): void =>
  void showAlert({
    title: 'Not seeing what you are looking for?',
    message:
      'If anything looks off here, head over to the recurring tab to add or edit a recurring bill.',
    buttons: [
      {
        text: 'Recurring Tab',
        variant: 'primary',
        onPress: () => jumpToHomeScreen(Route.Home_Recurring, { mode: 'upcoming' }),
      },
    ],
  });
