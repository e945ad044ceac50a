/*
 * Checks and writes changes to assets, their dated values and their suggestions. addAsset and
 * changeAsset pass the input through the require helpers, which return the cleaned value or refuse
 * it under the field's name. Values are written by saveValue, which keeps one per day and first
 * calls forgetLater, so an amount for today is also the latest one.
 */
import { randomUUID } from 'node:crypto';
import {
  momentOf,
  phoneDaysOf,
  requireHousehold,
  todayOf,
  type ServiceContext,
} from '../../context.ts';
import type {
  CreateAssetInput,
  PropertyAddress,
  PropertyAddressInput,
  UpdateAssetInput,
} from '../../schema.generated.ts';
import { refuse, requireFound } from '../../support/change.ts';
import { lookUp } from '../../support/lookUp.ts';
import { requireCents, requireDay, requireText } from '../../validation.ts';
import { addressOf, estimateOf, sourceOf } from './estimates.ts';
import { ASSET_CATEGORIES } from './kinds.ts';
import { assets, potentialAssets, valuesOf, type AssetRow } from './rows.ts';

const EARLIEST_DAY = '1900-01-01';

export const requireName = (name: string) => requireText('name', name, { max: 100 });

/**
 * Zero is accepted, a negative amount is not.
 */
export const requireAmount = (field: string, cents: unknown) =>
  requireCents(field, cents, { min: 0 });

/**
 * The phone may already be a day ahead, so its latest day is accepted but stored as today. If
 * today is 2024-05-10 and the phone's latest day is 2024-05-11, then 2024-05-11 becomes 2024-05-10
 * and 2024-05-12 is refused. Comparing the strings works because ISO days sort as text.
 */
export function requirePastDay(context: ServiceContext, field: string, value: string): string {
  const day = requireDay(field, value);
  if (day < EARLIEST_DAY) refuse(field, 'Date is invalid');
  if (day > phoneDaysOf(context).latest) refuse(field, 'Date must not be in the future');
  const today = todayOf(context);
  return day > today ? today : day;
}

const requireKind = (type: string) =>
  lookUp(ASSET_CATEGORIES, type) ? type : refuse('type', 'Asset type is unknown');

/**
 * The second line and the country may be empty and become null and US. The keys keep a fixed
 * order, so equal addresses give equal text, which changeAsset relies on to notice a new address.
 */
export function writeAddress(address: PropertyAddressInput): string {
  const text = (value: unknown, min = 1) => requireText('propertyAddress', value, { min });
  return JSON.stringify({
    address_line_1: text(address.address_line_1),
    address_line_2: text(address.address_line_2, 0) || null,
    city: text(address.city),
    state_province: text(address.state_province),
    postal_code: text(address.postal_code),
    country: text(address.country, 0) || 'US',
  });
}

/**
 * Deletes the amounts of later days when the user enters one for today. After traveling west, the
 * user may already have an amount for tomorrow, but today's is newer.
 */
export function forgetLater(
  context: ServiceContext,
  [table, owner]: ['asset_values', 'asset_id'] | ['account_balances', 'account_id'],
  id: string,
  day: string,
): void {
  // An amount for an earlier day says nothing about later ones, so they stay.
  if (day !== todayOf(context)) return;
  context.db.prepare(`DELETE FROM ${table} WHERE ${owner} = ? AND date > ?`).run(id, day);
}

/** Stores an asset’s value. Each day has only one value, so a second one replaces the first. */
export function saveValue(
  context: ServiceContext,
  assetId: string,
  date: string,
  cents: number,
  source = 'manual',
): void {
  forgetLater(context, ['asset_values', 'asset_id'], assetId, date);
  // On a conflict the row keeps its old id and the new random one is dropped, so ids that the app
  // already holds still work.
  context.db
    .prepare(
      `INSERT INTO asset_values VALUES (?, ?, ?, ?, ?)
     ON CONFLICT (asset_id, date) DO UPDATE SET cents = excluded.cents, source = excluded.source`,
    )
    .run(`value_${randomUUID()}`, assetId, date, cents, source);
}

export function removeSuggestion(context: ServiceContext, id: string, field: string): void {
  requireFound(potentialAssets(context).get(id), field);
  context.db.prepare('DELETE FROM potential_assets WHERE id = ?').run(id);
}

export function addAsset(context: ServiceContext, input: CreateAssetInput): string {
  const { currentValueCents: current, originalValueCents: original, propertyAddress } = input;
  const [id, today] = [`asset_${randomUUID()}`, todayOf(context)];
  const boughtOn = input.purchaseDate
    ? requirePastDay(context, 'purchaseDate', input.purchaseDate)
    : null;
  const address =
    input.type === 'property' && propertyAddress ? writeAddress(propertyAddress) : null;
  // Compares with null loosely, so that a missing amount counts as none while 0 counts as a value.
  if (current == null && original == null) refuse('currentValueCents', 'A value is required');
  // Tracking starts today, and only for a property with an address. The row goes in before its
  // values, which refer to its id.
  context.db
    .prepare(
      `INSERT INTO assets (id, user_id, name, type, purchase_date, address, tracked_on, created_at)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?)`,
    )
    .run(
      id,
      requireHousehold(context),
      requireName(input.name),
      requireKind(input.type),
      boughtOn,
      address,
      address && input.autoUpdate ? today : null,
      momentOf(context),
    );
  // The purchase price belongs to the day of purchase, or to today if that is not given. A bad
  // amount is refused only here, after the insert, so undoing the row is up to the caller.
  if (original != null)
    saveValue(context, id, boughtOn ?? today, requireAmount('originalValueCents', original));
  // Saved second, so that the current value wins if both fall on today: 300000 followed by 310000
  // leaves one row with 310000.
  if (current != null) {
    const cents = requireAmount('currentValueCents', current);
    saveValue(context, id, today, cents, sourceOf(propertyAddress, { date: today, cents }));
  }
  if (input.potentialAssetNodeId)
    removeSuggestion(context, input.potentialAssetNodeId, 'potentialAssetNodeId');
  return id;
}

/** Estimates a home again after its address was corrected. A value that the user entered stays. */
function estimateAgain(context: ServiceContext, asset: AssetRow, address: string): void {
  // Judges the latest value by the old address, because that is what an earlier estimate was based
  // on. The asset must have at least one value.
  const source = sourceOf(addressOf(asset), valuesOf(context, asset.id).at(-1)!);
  const today = todayOf(context);
  const dollars = estimateOf(JSON.parse(address) as PropertyAddress, today);
  // Estimates are in dollars and values in cents, so 350000 is saved as 35000000. Without an
  // estimate, the old value stays.
  if (dollars && source === 'estimate') saveValue(context, asset.id, today, dollars * 100, source);
}

export function changeAsset(context: ServiceContext, input: UpdateAssetInput): void {
  const { db } = context;
  const asset = requireFound(assets(context).get(input.assetNodeId), 'assetNodeId');
  const type = requireKind(input.type);
  if (
    type !== asset.type &&
    db.prepare('SELECT 1 FROM asset_loans WHERE asset_id = ?').get(asset.id)
  ) {
    refuse('type', 'You can’t change the type of an asset that has a loan');
  }
  // Leaving out the address keeps the stored one. Changing to a type other than property drops it,
  // and tracking with it.
  const given = input.propertyAddress ? writeAddress(input.propertyAddress) : asset.address;
  const address = type === 'property' ? given : null;
  if (type === 'property' && input.autoUpdate && !address)
    refuse('propertyAddress', 'Tracking needs an address');
  // Without autoUpdate in the input, tracking stays as it was. An asset that is already tracked
  // keeps its first tracking day.
  const isTracked = address !== null && (input.autoUpdate ?? asset.tracked_on !== null);
  db.prepare(
    'UPDATE assets SET name = ?, type = ?, include_in_net_worth = ?, address = ?, tracked_on = ? WHERE id = ?',
  ).run(
    requireName(input.name),
    type,
    Number(input.includeInNetWorth),
    address,
    isTracked ? (asset.tracked_on ?? todayOf(context)) : null,
    asset.id,
  );
  // The asset was read before the update, so it still has the former address to compare with.
  if (isTracked && address !== asset.address) estimateAgain(context, asset, address);
}
