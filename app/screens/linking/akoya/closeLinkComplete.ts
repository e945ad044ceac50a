import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import type { AkoyaLinkFlowResult, AkoyaLinkProps } from './AkoyaLink';

/** Returns a function that closes the last page of the flow and then reports the `result`. */
export const closeLinkComplete =
  (onLinkFlowCompleted: AkoyaLinkProps['onLinkFlowCompleted'], result: AkoyaLinkFlowResult) =>
  async (): Promise<void> => {
    await closeAppModal(Route.AppModal_AkoyaLinkCompete);
    onLinkFlowCompleted?.(result);
  };
