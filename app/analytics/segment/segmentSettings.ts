import { BUILD_VARIABLES } from '~/config/buildVariables';
import { DISABLE_ANALYTICS } from '~/config/flags';
import { getConfig } from '~/config/getConfig';

/**
 * Returns the address to which the app sends analytics events, and from which it loads the settings
 * for them. Both go to the app's own host.
 */
export const getSegmentProxy = (): string => `${getConfig('baseEventsUrl')}/v1`;

export const getSegmentIdentifyUrl = (): string => `${getSegmentProxy()}/identify`;

export const getSegmentWriteKey = (): string =>
  DISABLE_ANALYTICS ? 'testKey' : (BUILD_VARIABLES.SEGMENT_IO_WRITE_KEY ?? 'local');
