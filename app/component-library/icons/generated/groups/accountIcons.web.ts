import { onDemand } from '~/component-library/icons/onDemand';
import { SettingsGear } from '../drawings/SettingsGear';

export const accountIcons = {
  accountCircle: onDemand(async () => (await import('../drawings/AccountCircle')).AccountCircle),
  personAdd: onDemand(async () => (await import('../drawings/PersonAdd')).PersonAdd),
  personOutline: onDemand(async () => (await import('../drawings/PersonOutline')).PersonOutline),
  settingsGear: SettingsGear,
};
