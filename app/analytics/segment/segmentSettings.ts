import { BUILD_VARIABLES } from '~/config/buildVariables';
import { DISABLE_ANALYTICS } from '~/config/flags';
import { getConfig } from '~/config/getConfig';

/** Events and settings pass through the app's own host, which forwards them. */
export const getSegmentProxy = (): string => `${getConfig('baseEventsUrl')}/v1`;

export const getSegmentIdentifyUrl = (): string => `${getSegmentProxy()}/identify`;

export const getSegmentWriteKey = (): string =>
  DISABLE_ANALYTICS ? 'testKey' : (BUILD_VARIABLES.SEGMENT_IO_WRITE_KEY ?? 'local');
