/*
 * Tells the user that the chosen type of bill is not supported and offers two ways on, choosing a
 * different bill or closing, both of which are left to the callbacks from the parent.
 */
import { Button } from '~/component-library';
import { Step } from '../Step';

export const BillNegotiationUnsupported = ({
  navigateToBillNegotiationSelect,
  onRequestClose,
}: {
  navigateToBillNegotiationSelect: () => void;
  onRequestClose: () => void;
}) => (
  <Step
    title="Sorry, we don’t support that bill yet"
    description="We’re always working on growing our list of supported bills. Unfortunately, the bill type you selected is not currently supported."
    footer={
      <>
        <Button
          variant="secondary"
          label="Lower a different bill"
          onPress={navigateToBillNegotiationSelect}
        />
        <Button label="Ok, thanks" onPress={onRequestClose} />
      </>
    }
  />
);
