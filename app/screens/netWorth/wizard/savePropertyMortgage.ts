/*
 * Turns the text answers of the wizard into the inputs of the mutations and sends them.
 * `savePropertyMortgage` chooses between updating a home, adding one, and adding one with its
 * mortgage. The small converters throw on an answer that is missing or unreadable, and they run
 * while the input is built, so such a home is not sent. Both ways of adding go through `addOne`,
 * which keeps its record of the last attempt in the store, so a retry can be recognized even after
 * the user has changed an answer.
 */
import { DateTime } from 'luxon';
import { readAmount } from '~/component-library/input/readAmount';
import { type LastTry, withRequestKey } from '~/graphql/withRequestKey';
import { AssetBackedDebtTypeMap } from '~/models/netWorth/kinds';
import { createAsset } from '~/mutations/netWorth/createAsset';
import { createAssetValue } from '~/mutations/netWorth/createAssetValue';
import { updateAsset } from '~/mutations/netWorth/updateAsset';
import {
  type HomeAddress,
  type PropertyMortgageState,
  setLastTry,
  setMortgageId,
  usePropertyMortgageStore,
} from '~/state/stores/propertyMortgage/usePropertyMortgageStore';
import { logger } from '~/utilities/logger/logger';
import { addLoanWithAsset } from '../add/addLoanWithAsset';
import { getMortgageIdOrNull } from './mortgages';

export interface AssetAccountIds {
  assetNodeId?: string | undefined;
  accountNodeId?: string | undefined;
}

const INVALID = 'Invalid property mortgage values';

/**
 * Rejects only null, so an amount of 0 is accepted.
 */
function filled<Value>(value: Value | null): Value {
  if (value === null) throw new Error(INVALID);
  return value;
}

/**
 * Reads an amount as whole cents: "$512,000.50" becomes 51200050.
 */
const cents = (text: string | null) => filled(readAmount(text));

/**
 * "03/04/2021" becomes "2021-03-04". Luxon returns null as the ISO date of an invalid date, so
 * null or malformed text ends in the error from `filled`.
 */
const day = (text: string | null) =>
  filled(DateTime.fromFormat(text ?? '', 'MM/dd/yyyy').toISODate());

const toPropertyAddress = (address: HomeAddress | null) =>
  address && {
    address_line_1: address.address_line_1,
    address_line_2: address.address_line_2,
    city: address.city,
    state_province: address.state,
    postal_code: address.zip,
    country: 'US',
  };

async function updateProperty({
  currentPrice,
  editAddressId,
  name,
  address,
}: PropertyMortgageState): Promise<AssetAccountIds> {
  const assetNodeId = filled(editAddressId);
  // The value is recorded by its own mutation, with the current time as its date. Without a new
  // price, only the other details are updated.
  if (currentPrice)
    await createAssetValue({
      assetNodeId,
      valueCents: cents(currentPrice),
      date: DateTime.local().toISO(),
    });
  await updateAsset({
    assetNodeId,
    name: name ?? '',
    type: 'property',
    includeInNetWorth: true,
    propertyAddress: toPropertyAddress(address),
    autoUpdate: true,
  });
  // No IDs are returned, which makes the last step go back instead of opening an asset screen.
  return {};
}

const describeHome = ({ name, address }: PropertyMortgageState) => ({
  name: filled(name),
  propertyAddress: toPropertyAddress(address),
  autoUpdate: address !== null,
});

/**
 * Looks like a ref, but reads and writes the store. The record therefore outlives the screen that
 * started the save and disappears when the store is reset. The store uses null for "none", while
 * `LastTry` uses undefined.
 */
const lastTry: LastTry = {
  get current() {
    return usePropertyMortgageStore.getState().lastTry ?? undefined;
  },
  set current(value) {
    setLastTry(value ?? null);
  },
};

/**
 * Has the same signature as `withRequestKey`, so that `addLoanWithAsset` can take it as an
 * argument.
 */
const addOne: typeof withRequestKey = (name, input, send) =>
  withRequestKey(name, input, send, lastTry);

async function createProperty(state: PropertyMortgageState): Promise<AssetAccountIds> {
  const input = {
    ...describeHome(state),
    type: 'property',
    currentValueCents: cents(state.currentPrice),
    originalValueCents: cents(state.purchasePrice),
    purchaseDate: day(state.startDate),
  };
  const { data } = await addOne('createAsset', input, createAsset);
  return { assetNodeId: data?.createAsset?.asset?.id };
}

async function createPropertyMortgage(state: PropertyMortgageState): Promise<AssetAccountIds> {
  // Comes before the mutation on purpose. If this lookup fails, the error ends the save, and the
  // loan is not added without its existing debt.
  const existingDebtId = await getMortgageIdOrNull(state.mortgageId, state.linkedNewMortgage);
  // Stores the ID for another try. If only the response is lost, the mortgage already has a home,
  // so `getMortgageIdOrNull` would no longer find it.
  setMortgageId(existingDebtId);
  const input = {
    ...describeHome(state),
    type: AssetBackedDebtTypeMap.mortgage,
    startDate: day(state.startDate),
    initialBalanceCents: cents(state.loanAmount),
    currentBalanceCents: cents(state.remainingBalance),
    assetValueCents: cents(state.purchasePrice),
    currentAssetValueCents: cents(state.currentPrice),
    existingDebtId,
    ...(state.interestRate && { apr: parseFloat(state.interestRate) }),
  };
  const { data } = await addLoanWithAsset(input, addOne);
  const debt = data?.createManualAssetBackedDebt?.debt;
  return {
    accountNodeId: debt?.accountNodeId ?? undefined,
    assetNodeId: debt && 'assets' in debt ? debt.assets[0]?.id : undefined,
  };
}

/**
 * Adds a home and its mortgage, if any. If `editAddressId` is set, updates an existing home
 * instead.
 */
export async function savePropertyMortgage(state: PropertyMortgageState): Promise<AssetAccountIds> {
  if (state.editAddressId !== null) return updateProperty(state);
  // One of the two amounts is enough. If the other is missing, `cents` throws, so a half-answered
  // mortgage is not silently saved as a home without one.
  const hasMortgage = state.loanAmount !== null || state.remainingBalance !== null;
  try {
    // The `await` is needed here. Without it, a rejected promise would leave the function without
    // passing through `catch`.
    return await (hasMortgage ? createPropertyMortgage(state) : createProperty(state));
  } catch (error) {
    // Takes the name, the address and the last attempt out of the log entry. The other answers are
    // logged with the error.
    const { name: _name, address: _address, lastTry: _lastTry, ...answers } = state;
    logger.error(hasMortgage ? 'Error saving property mortgage:' : 'Error saving property:', {
      error,
      ...answers,
    });
    // The caller needs the error to tell the user and to stay on the current step.
    throw error;
  }
}
