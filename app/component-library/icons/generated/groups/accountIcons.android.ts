import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const accountIcons = {
  accountCircle: onDemand<DrawingProps>(() => require('../drawings/AccountCircle').AccountCircle),
  personAdd: onDemand<DrawingProps>(() => require('../drawings/PersonAdd').PersonAdd),
  personOutline: onDemand<DrawingProps>(() => require('../drawings/PersonOutline').PersonOutline),
  settingsGear: onDemand<DrawingProps>(() => require('../drawings/SettingsGear').SettingsGear),
};
