import { ANALYTICS_LOG_ENABLED } from '~/config/flags';
import type { PipelineEvent, PipelinePlugin } from '~/platform/eventPipeline/types';
import { logger } from '~/utilities/logger/logger';

/**
 * Logs the names of sent events for developers. Leaves out the properties, which may be personal.
 */
export class SegmentLoggerPlugin implements PipelinePlugin {
  readonly key = 'Logger plugin';

  execute = (event: PipelineEvent): PipelineEvent => {
    if (ANALYTICS_LOG_ENABLED) {
      logger.info('Segment event', { type: event.type, event: event.event ?? event.name });
    }
    return event;
  };
}
