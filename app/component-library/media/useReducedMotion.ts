import { isMaestro } from '~/config/isMaestro';
import { reducedMotionSetting } from './reducedMotionSetting';

/** Whether things should stand still: the user asks for it, or UI automation is watching. */
export function useReducedMotion(): boolean {
  const isReduced = reducedMotionSetting.use();
  return isReduced || isMaestro();
}
