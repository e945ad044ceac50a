/*
 * Keeps a household's enrolment as one stored setting. Its presence alone counts as enrolled,
 * whatever value it holds.
 */
import type { ServiceContext } from '../../context.ts';
import { householdSettings, saveHouseholdSetting } from '../../support/settings.ts';

const SETTING = 'liability_entitlement';

export const isEnrolled = (context: ServiceContext) => householdSettings(context).has(SETTING);

export const enroll = (context: ServiceContext) => saveHouseholdSetting(context, SETTING, 'on');
