import { todayOf, type ServiceContext } from '../../context.ts';
import type {
  CreateManualAssetBackedDebtInput,
  PropertyAddressInput,
} from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { lookUp } from '../../support/lookUp.ts';
import {
  removeSuggestion,
  requireAmount,
  requirePastDay,
  saveValue,
  writeAddress,
} from './assetChanges.ts';
import { addressOf, sourceOf } from './estimates.ts';
import { COLLATERAL_TYPES } from './kinds.ts';
import { assets, loansOn, valuesOf, type AssetRow } from './rows.ts';

type Place = PropertyAddressInput | null | undefined;

/**
 * Formats an address for comparison. Joins both lines, because the user may have typed the
 * apartment on either one.
 */
const placeOf = ({
  address_line_1: line1,
  address_line_2: line2,
  postal_code,
}: PropertyAddressInput) =>
  `${line1} ${line2 ?? ''} ${postal_code.trim().slice(0, 5)}`
    .toLowerCase()
    .replaceAll(/[^\p{L}\p{N}]+/gu, ' ');

const withoutLoan = (context: ServiceContext, loanType: string) =>
  [...assets(context).values()].filter(
    (asset) =>
      asset.type === lookUp(COLLATERAL_TYPES, loanType) && loansOn(context, asset).length === 0,
  );

const isAt = (asset: AssetRow, place: Place): boolean => {
  const address = addressOf(asset);
  return Boolean(address && place && placeOf(address) === placeOf(place));
};

/**
 * Returns the assets that the new loan may have paid for, so that the user can choose one. Returns
 * none if an asset has the same address as the loan, because the choice is then clear.
 */
export function assetsToAskAbout(context: ServiceContext, loanType: string, place: Place) {
  const all = withoutLoan(context, loanType);
  if (all.some((asset) => isAt(asset, place))) return [];
  return all.filter((asset) => !asset.address || !place);
}

/**
 * Returns the asset that the user chose for the new loan. Without a choice, returns the asset at
 * the loan's address, if any.
 */
export function assetOfLoan(
  context: ServiceContext,
  { existingAssetId: id, type, propertyAddress }: CreateManualAssetBackedDebtInput,
): AssetRow | undefined {
  const all = withoutLoan(context, type);
  if (!id) return all.find((asset) => isAt(asset, propertyAddress));
  return all.find((asset) => asset.id === id) ?? refuse('existingAssetId', 'Not found');
}

/**
 * Adds today's value to the asset of a new loan, and the address if the asset has none. Also adds
 * the purchase price, unless the asset already has a value from that day or earlier.
 */
export function updateAssetOfLoan(
  context: ServiceContext,
  asset: AssetRow,
  input: CreateManualAssetBackedDebtInput,
): void {
  const { assetValueCents, currentAssetValueCents, propertyAddress, potentialAssetNodeId } = input;
  const today = todayOf(context);
  const bought = requireAmount('assetValueCents', assetValueCents);
  const start = input.startDate ? requirePastDay(context, 'startDate', input.startDate) : today;
  if (start < (valuesOf(context, asset.id)[0]?.date ?? today))
    saveValue(context, asset.id, start, bought);
  const cents = requireAmount('currentAssetValueCents', currentAssetValueCents ?? bought);
  saveValue(context, asset.id, today, cents, sourceOf(propertyAddress, { date: today, cents }));
  const given = asset.type === 'property' && propertyAddress ? writeAddress(propertyAddress) : null;
  const address = asset.address ?? given;
  const trackedOn = asset.tracked_on ?? (address && input.autoUpdate ? today : null);
  context.db
    .prepare('UPDATE assets SET address = ?, tracked_on = ? WHERE id = ?')
    .run(address, trackedOn, asset.id);
  if (potentialAssetNodeId) removeSuggestion(context, potentialAssetNodeId, 'potentialAssetNodeId');
}
