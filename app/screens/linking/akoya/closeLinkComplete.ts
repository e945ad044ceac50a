import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import type { AkoyaLinkFlowResult, AkoyaLinkProps } from './AkoyaLink';

/** The end of the flow: the page with its outcome goes, then whoever began it is told. */
export const closeLinkComplete =
  (onLinkFlowCompleted: AkoyaLinkProps['onLinkFlowCompleted'], result: AkoyaLinkFlowResult) =>
  async (): Promise<void> => {
    await closeAppModal(Route.AppModal_AkoyaLinkCompete);
    onLinkFlowCompleted?.(result);
  };
