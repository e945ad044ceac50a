import type { PipelineEvent, PipelinePlugin } from '~/platform/eventPipeline/types';
import { getAnalyticSessionIdForSegment } from '../analyticSessionId';

/** Groups the events of one analytics session in the destination that knows sessions. */
export class AmplitudePlugin implements PipelinePlugin {
  readonly key = 'Amplitude plugin';

  execute = (event: PipelineEvent): PipelineEvent => {
    const sessionId = getAnalyticSessionIdForSegment();
    if (sessionId === null) return event;
    return { ...event, integrations: { Amplitude: { session_id: sessionId } } };
  };
}
