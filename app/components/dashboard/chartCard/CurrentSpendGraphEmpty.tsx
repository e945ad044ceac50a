/*
 * Fills the spending chart card while it has no data. Without a master account, it offers a button
 * that starts linking. Otherwise, the child is `false`, which makes `EmptyChart` fall back to its
 * spinner.
 */
import { Button } from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { EmptyChart } from './EmptyChart';

export function CurrentSpendGraphEmpty({ isNoMasterAccount }: { isNoMasterAccount: boolean }) {
  const { connectNewMasterAccount } = useConnectAccount();
  const connect = () =>
    void connectNewMasterAccount({
      shouldPromptForAnotherLink: true,
      institutionConnectPurpose: 'transactions',
    });
  return (
    <EmptyChart text="See your spending trends over time and compare them to the previous month.">
      {isNoMasterAccount && (
        <Button label="Connect my accounts" size="medium" alignSelf="center" onPress={connect} />
      )}
    </EmptyChart>
  );
}
