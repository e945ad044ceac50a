/*
 * Maps account icon keys to drawings for Android, each wrapped in a loader.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * Each require runs only when its loader is called, so importing this map does not evaluate the
 * drawings.
 */
export const accountIcons = {
  accountCircle: drawOnDemand<DrawingProps>(() => require('../drawings/AccountCircle').AccountCircle),
  personAdd: drawOnDemand<DrawingProps>(() => require('../drawings/PersonAdd').PersonAdd),
  personOutline: drawOnDemand<DrawingProps>(() => require('../drawings/PersonOutline').PersonOutline),
  settingsGear: drawOnDemand<DrawingProps>(() => require('../drawings/SettingsGear').SettingsGear),
};
