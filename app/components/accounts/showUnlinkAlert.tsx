import { showAlert } from '~/navigation/helpers/showAlert';
import { UnlinkMessage } from './UnlinkMessage';

/**
 * Asks for confirmation before a bank is unlinked. The alert stays open until `unlink` has
 * finished.
 */
export const showUnlinkAlert = (unlink: () => Promise<void>): void =>
  void showAlert({
    title: 'Are you sure you want to unlink?',
    message: <UnlinkMessage />,
    buttons: [
      { text: 'Nevermind, don’t unlink', variant: 'secondary' },
      { text: 'Unlink my account', variant: 'warning', shouldWait: true, onPress: unlink },
    ],
  });
