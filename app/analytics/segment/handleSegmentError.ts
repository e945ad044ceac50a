import { PipelineError } from '~/platform/eventPipeline/PipelineError';
import { logger } from '~/utilities/logger/logger';

const NAMES: Partial<Record<PipelineError['type'], string>> = {
  network: 'SegmentError.NetworkError',
  json: 'SegmentError.JSONError',
};

/**
 * Logs errors of the event pipeline only as info, because a failed upload is not a fault of the
 * app.
 */
export function handleSegmentError(error: unknown): void {
  if (!(error instanceof PipelineError)) {
    logger.warn('Non-segment error reported from Segment client', { error });
    return;
  }
  const { type, statusCode } = error;
  if (error.name === 'Error') error.name = NAMES[type] ?? 'SegmentError';
  logger.info('Segment error', { error, type, ...(type === 'network' && { statusCode }) });
}
