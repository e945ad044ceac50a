/*
 * Selects the easing tokens from `motionDefault`; `EasingToken` takes its names from the result.
 */
import { pickByPrefix } from '../resolvers/pickByPrefix';
import { motionDefault } from './motionDefault';

export const motionEasing = /* @__PURE__ */ pickByPrefix(motionDefault, 'qz-motion-easing-');
