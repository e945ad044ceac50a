/*
 * Tells the user why the agent can't be activated, with a title chosen by `result` and the given
 * reason as the description.
 */
import { SadPhone } from '../drawings';
import { AgentStep } from './AgentStep';

const LATER = 'Please try again later';

/**
 * A result without an entry gives an undefined title, which `AgentStep` accepts.
 */
const TITLES: Partial<Record<string, string>> = {
  PhoneNumberNotSet: LATER,
  PhoneNumberNotVerified: LATER,
  ProductNotActivated: LATER,
  UnsubscribedRecipient: LATER,
  UnknownError: LATER,
  RCSNotSupported: 'We can’t reach this number',
};

interface Props {
  reason: string;
  result: string;
  onContinue: () => void;
}

export const AgentPhoneNumberIneligible = ({ reason, result, onContinue }: Props) => (
  <AgentStep
    title={TITLES[result]}
    description={reason}
    picture={<SadPhone />}
    pictureLabel="Sad phone icon"
    button={{ label: 'Done', onPress: onContinue }}
  />
);
