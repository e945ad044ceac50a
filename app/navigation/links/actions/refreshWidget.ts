/*
 * Tells the native module to reset the widget's timeline.
 */
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';

export const refreshWidget = (): void => CarvolinManager.resetWidgetTimeline();
