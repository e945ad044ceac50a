/*
 * Tells the user why they can't be enrolled, with a title and picture chosen by `result` and the
 * given reason as the description.
 */
import { ScreenTitle } from '~/component-library';
import { BaseScreen } from '../phone/BaseScreen';
import { Graphic } from './Graphic';
import { SubmitButton } from '../phone/SubmitButton';
import { SadPhone, VelvetRopes } from '../drawings';

const THANKS = { title: 'We appreciate your interest', Picture: SadPhone };
const LATER = { title: 'Please try again later', Picture: SadPhone };

/**
 * Keyed by the result of the enrollment; several results share a look.
 */
const LOOKS: Partial<Record<string, typeof THANKS>> = {
  MobilePhoneNumberTaken: {
    title: "You're not eligible for the beta at this time",
    Picture: VelvetRopes,
  },
  NotEligible: THANKS,
  UnableToSendMessage: LATER,
  ClientSideError: LATER,
  UnsupportedCarrier: THANKS,
  RCSNotSupported: THANKS,
};

interface Props {
  reason: string;
  result: string;
  onContinue: () => void;
}

export function Ineligibility({ reason, result, onContinue }: Props) {
  // Undefined for a result without an entry. The picture and title are then left out, but the
  // reason and the “Done” button remain.
  const look = LOOKS[result];
  return (
    <BaseScreen footer={<SubmitButton label="Done" onSubmit={onContinue} />}>
      <Graphic>{look && <look.Picture size={200} />}</Graphic>
      <ScreenTitle align="center" title={look?.title} description={reason} />
    </BaseScreen>
  );
}
