/*
 * Maps the same account keys as the Android variant for web, loading all but one through dynamic
 * import.
 */
import { drawOnDemand } from '../../drawOnDemand';
import { SettingsGear } from '../drawings/SettingsGear';

/**
 * settingsGear is imported statically, so it is available without waiting for a promise.
 */
export const accountIcons = {
  accountCircle: drawOnDemand(async () => (await import('../drawings/AccountCircle')).AccountCircle),
  personAdd: drawOnDemand(async () => (await import('../drawings/PersonAdd')).PersonAdd),
  personOutline: drawOnDemand(async () => (await import('../drawings/PersonOutline')).PersonOutline),
  settingsGear: SettingsGear,
};
