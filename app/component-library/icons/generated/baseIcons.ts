/*
 * Merges the icon groups into one flat object, from which `ICONS.ts` takes its drawings by name.
 * The category maps there refer to these keys directly, so renaming one here means changing its
 * uses there as well.
 */
import { accountIcons } from './groups/accountIcons';
import { chartIcons } from './groups/chartIcons';
import { helpIcons } from './groups/helpIcons';
import { productIcons } from './groups/productIcons';
import { spendingCategoryIcons } from './groups/spendingCategoryIcons';
import { navigationIcons } from './groups/navigationIcons';
import { actionIcons } from './groups/actionIcons';
import { statusIcons } from './groups/statusIcons';
import { timeIcons } from './groups/timeIcons';
import { documentIcons } from './groups/documentIcons';
import { moneyIcons } from './groups/moneyIcons';
import { placeIcons } from './groups/placeIcons';
import { transportIcons } from './groups/transportIcons';
import { deviceIcons } from './groups/deviceIcons';
import { feelingIcons } from './groups/feelingIcons';
import { beliefIcons } from './groups/beliefIcons';
import { foodIcons } from './groups/foodIcons';
import { hobbyIcons } from './groups/hobbyIcons';
import { thingIcons } from './groups/thingIcons';

/**
 * Names must be unique across the groups. If two groups shared one, the group that is spread later
 * would win without an error, and the other drawing could not be reached by name.
 */
export const baseIcons = {
  ...accountIcons,
  ...chartIcons,
  ...helpIcons,
  ...productIcons,
  ...spendingCategoryIcons,
  ...navigationIcons,
  ...actionIcons,
  ...statusIcons,
  ...timeIcons,
  ...documentIcons,
  ...moneyIcons,
  ...placeIcons,
  ...transportIcons,
  ...deviceIcons,
  ...feelingIcons,
  ...beliefIcons,
  ...foodIcons,
  ...hobbyIcons,
  ...thingIcons,
};
