import { cellular } from '~/platform/cellular/cellular';
import type { PipelineClient, PipelinePlugin } from '~/platform/eventPipeline/types';

/** Adds the name of the mobile network to every event. */
export class DeviceCarrierPlugin implements PipelinePlugin {
  readonly key = 'Device carrier plugin';

  configure = (client: PipelineClient): void => {
    cellular
      .getCarrierName()
      .then((carrier) => carrier && client.updateContext({ network: { carrier } }))
      // Ignores errors, because events can also be sent without the network's name.
      .catch(() => {});
  };
}
