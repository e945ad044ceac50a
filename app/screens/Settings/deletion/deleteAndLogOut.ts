import { deleteAccount } from '~/api/deleteAccount';
import { showAlert } from '~/navigation/helpers/showAlert';
import { logOut } from '~/state/slices/session/logOut';

/** Answers whether the account is gone; where it isn't, the user has been told. */
export async function deleteAndLogOut(userId: number | string): Promise<boolean> {
  try {
    await deleteAccount(userId);
    logOut();
    return true;
  } catch {
    void showAlert({ title: 'Alert', message: 'Error deleting account' });
    return false;
  }
}
