import { FailedLinkFlow, type FailedLink } from './FailedLinkFlow';
import { SuccessfulLinkFlow, type SuccessfulLink } from './SuccessfulLinkFlow';

type Props =
  ({ linkResult: 'success' } & SuccessfulLink) | ({ linkResult: 'failure' } & FailedLink);

/** Shows whether a bank was linked, after the user returns from the bank's own pages. */
export function AkoyaLinkComplete(props: Props) {
  switch (props.linkResult) {
    case 'success':
      return <SuccessfulLinkFlow {...props} />;
    case 'failure':
      return <FailedLinkFlow {...props} />;
    default:
      throw new Error(`Unknown link result: ${String((props as Props).linkResult)}`);
  }
}
