/*
 * Shows the failure page, with a description and a first button that both depend on the error code
 * and message. The bank's message is shown only for `user_error`; with other codes the user gets
 * general advice.
 */
import { Button } from '~/component-library';
import type { AkoyaFailureCode } from './AkoyaLink';
import { LinkOutcome } from './LinkOutcome';

interface FailedState {
  code: AkoyaFailureCode;
  message?: string | undefined;
  institutionName: string;
}

export interface FailedLink {
  resultState: FailedState;
  onTryAgain: () => unknown;
  onCancel: () => unknown;
}

/**
 * The inner braces are text markup that sets the message in demibold. The result continues the
 * sentence of the caller, so it starts with a space or a full stop.
 */
const getExtendedDescriptionText = ({ code, message }: FailedState): string =>
  code === 'user_error' && message
    ? ` because: {${message}, {weight: 'demibold'}}`
    : '. Please try again. If the issue keeps happening, contact Customer Support.';

/**
 * The comparison is exact: any other wording of the message gives 'Try Again'.
 */
const getTryAgainButtonLabel = ({ code, message }: FailedState): string =>
  code === 'user_error' && message === 'You have already linked this account'
    ? 'Link Another Account'
    : 'Try Again';

export const FailedLinkFlow = ({ resultState, onTryAgain, onCancel }: FailedLink) => (
  <LinkOutcome
    pictogram="bankAlertTriangle"
    title="Sorry, we were unable to link your account."
    description={`We could not connect your {${resultState.institutionName}, {weight: 'demibold'}} account${getExtendedDescriptionText(resultState)}`}
  >
    <Button
      label={getTryAgainButtonLabel(resultState)}
      width="full-width"
      onPress={() => void onTryAgain()}
    />
    <Button variant="secondary" label="Cancel" width="full-width" onPress={() => void onCancel()} />
  </LinkOutcome>
);
