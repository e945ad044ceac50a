import { BUILD_VARIABLES } from '~/config/buildVariables';
import { DISABLE_ANALYTICS } from '~/config/flags';
import { getConfig } from '~/config/getConfig';

/** Returns the address of the app's own event service, which receives the analytics events. */
export const getSegmentProxy = (): string => `${getConfig('baseEventsUrl')}/v1`;

export const getSegmentIdentifyUrl = (): string => `${getSegmentProxy()}/identify`;

export const getSegmentWriteKey = (): string =>
  DISABLE_ANALYTICS ? 'testKey' : (BUILD_VARIABLES.SEGMENT_IO_WRITE_KEY ?? 'local');
