/*
 * Keeps `partnerships-screen-naming_perks` and `partnerships-screen-naming_deals`; an unknown slug
 * is logged and becomes the `off` slug.
 */
import { createCohortCast } from './createCohortCast';

export const castStringToPartnershipsScreenNamingCohort = createCohortCast(
  'partnerships-screen-naming',
  ['perks', 'deals'],
);

export type PartnershipsScreenNamingCohort = ReturnType<
  typeof castStringToPartnershipsScreenNamingCohort
>;
