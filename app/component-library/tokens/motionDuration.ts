/*
 * Selects the duration tokens from `motionDefault`; `DurationToken` takes its names from the
 * result.
 */
import { pickByPrefix } from '../resolvers/pickByPrefix';
import { motionDefault } from './motionDefault';

export const motionDuration = /* @__PURE__ */ pickByPrefix(motionDefault, 'qz-motion-duration-');
