import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import type { PipelineClient, PipelinePlugin } from '~/platform/eventPipeline/types';
import { logger } from '~/utilities/logger/logger';

/** If the user declined tracking, the advertising id consists of zeros. */
const DECLINED = '0000';

/** Adds to every event whether the user allows tracking, and if so, the advertising id. */
export class AdvertisingContextPlugin implements PipelinePlugin {
  readonly key = 'Advertising context plugin';

  configure = (client: PipelineClient): void => {
    CarvolinManager.getIDFA()
      .then((id) => {
        const device =
          !id || id.startsWith(DECLINED)
            ? { adTrackingEnabled: false }
            : { adTrackingEnabled: true, advertisingId: id };
        client.updateContext({ device });
      })
      .catch((error: unknown) => logger.error('Failed to get IDFA for Segment event', { error }));
  };
}
