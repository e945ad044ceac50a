import { PipelineError } from '~/platform/eventPipeline/PipelineError';
import { logger } from '~/utilities/logger/logger';

const NAMES: Partial<Record<PipelineError['type'], string>> = {
  network: 'SegmentError.NetworkError',
  json: 'SegmentError.JSONError',
};

/** A pipeline that can't send is no fault of the app: it never logs above info. */
export function handleSegmentError(error: unknown): void {
  if (!(error instanceof PipelineError)) {
    logger.warn('Non-segment error reported from Segment client', { error });
    return;
  }
  const { type, statusCode } = error;
  if (error.name === 'Error') error.name = NAMES[type] ?? 'SegmentError';
  logger.info('Segment error', { error, type, ...(type === 'network' && { statusCode }) });
}
