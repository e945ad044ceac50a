import { PendingTransactionPictogram } from '~/components/pictures/savingsPictograms';
import { FooterButton } from './FooterButton';
import { Outcome } from './Outcome';
import { PrimaryLayout } from './PrimaryLayout';

interface Props {
  title: string;
  onRetry: () => void;
  onClose: () => void;
}

/**
 * Shown if the response to a setup request was lost, so it is unknown whether the request was
 * carried out.
 */
export const UnconfirmedSetup = ({ title, onRetry, onClose }: Props) => (
  <PrimaryLayout
    footer={
      <>
        <FooterButton label="Try Again" onPress={onRetry} />
        <FooterButton label="Close" variant="secondary" onPress={onClose} />
      </>
    }
  >
    <Outcome
      picture={<PendingTransactionPictogram />}
      title={title}
      description="We didn’t hear back, so your request may have gone through. It’s safe to try again: nothing will be done twice."
    />
  </PrimaryLayout>
);
