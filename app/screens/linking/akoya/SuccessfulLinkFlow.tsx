/*
 * Shows the success page, whose only button calls `onComplete`. The inner braces in the
 * description are text markup that sets the bank's name in demibold.
 */
import { Button } from '~/component-library';
import { LinkOutcome } from './LinkOutcome';

export interface SuccessfulLink {
  resultState: { institutionName: string };
  onComplete: () => unknown;
}

export const SuccessfulLinkFlow = ({ resultState, onComplete }: SuccessfulLink) => (
  <LinkOutcome
    pictogram="celebrate"
    title="Success!"
    description={`Your {${resultState.institutionName}, {weight: 'demibold'}} account is now linked to Velmor Money.`}
  >
    <Button label="Continue" width="full-width" onPress={() => void onComplete()} />
  </LinkOutcome>
);
