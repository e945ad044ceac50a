import { cellular } from '~/platform/cellular/cellular';
import type { PipelineClient, PipelinePlugin } from '~/platform/eventPipeline/types';

/** Tells with every event which mobile network the device uses. */
export class DeviceCarrierPlugin implements PipelinePlugin {
  readonly key = 'Device carrier plugin';

  configure = (client: PipelineClient): void => {
    cellular
      .getCarrierName()
      .then((carrier) => carrier && client.updateContext({ network: { carrier } }))
      // Many devices have none; events do without.
      .catch(() => {});
  };
}
