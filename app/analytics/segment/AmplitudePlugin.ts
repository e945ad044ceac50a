import type { PipelineEvent, PipelinePlugin } from '~/platform/eventPipeline/types';
import { getAnalyticSessionIdForSegment } from '../analyticSessionId';

/**
 * Adds the analytics session's id to every event, so that Amplitude can group the events by
 * session.
 */
export class AmplitudePlugin implements PipelinePlugin {
  readonly key = 'Amplitude plugin';

  execute = (event: PipelineEvent): PipelineEvent => {
    const sessionId = getAnalyticSessionIdForSegment();
    if (sessionId === null) return event;
    return { ...event, integrations: { Amplitude: { session_id: sessionId } } };
  };
}
