import { act, waitFor } from '@testing-library/react-native';
import type { AlertParams } from '~/navigation/helpers/alertParams';

/** Presses a button of the latest alert and returns the alert's content. */
export async function answerAlert(
  opened: readonly { params?: unknown }[],
  text: string,
): Promise<AlertParams> {
  const getAlert = () => opened.at(-1)?.params as AlertParams | undefined;
  const find = () => getAlert()?.buttons?.find((button) => button.text === text);
  await waitFor(() => expect(find()?.text).toBe(text));
  const alert = getAlert()!;
  await act(async () => find()?.onPress?.());
  return alert;
}
