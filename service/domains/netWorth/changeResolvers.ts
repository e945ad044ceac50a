/*
 * Answers the mutations for assets, their values, manual debts and debts on the credit report.
 * Additions and removals that can't simply run twice go through changeOnce, because the app may
 * repeat a request whose response was lost. Other edits use change, as repeating them writes the
 * same data again. Payloads with a viewer, asset or debt are built after the write, so that they
 * show its result.
 */
import { viewerOf, type ServiceContext } from '../../context.ts';
import type { MutationResolvers, Resolvers } from '../../schema.generated.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { saveSetting } from '../../support/settings.ts';
import { deleteAccount } from '../accounts/deleteAccount.ts';
import { accounts } from '../accounts/rows.ts';
import {
  addAsset,
  changeAsset,
  forgetLater,
  removeSuggestion,
  requireAmount,
  requirePastDay,
  saveValue,
} from './assetChanges.ts';
import { associate, isAdded } from './associations.ts';
import { addAssetBackedDebt, addDebt, replaceDebt, undoAddAssetBackedDebt } from './debtChanges.ts';
import { accountAssetTypeOf, debtKindOf, COLLATERAL_TYPES } from './kinds.ts';
import { describeDebt } from './lists.ts';
import { allValues, assets, isDebt, collateralOf, valuesOf } from './rows.ts';

const requireAsset = (context: ServiceContext, id: string) =>
  requireFound(assets(context).get(id), 'assetNodeId');

/**
 * Searches the values of all assets, because the request names only the value. Callers take the
 * asset's id from the row found.
 */
const requireValue = (context: ServiceContext, id: string) =>
  requireFound(
    allValues(context).find((value) => value.id === id),
    'assetValueNodeId',
  );

/**
 * Removes the id of a suggested asset from a retry, because the first try has already deleted the
 * suggestion.
 */
const withoutSuggestion = <Input>(input: Input) => ({ ...input, potentialAssetNodeId: null });

/**
 * The viewer is read after the work, so that it reflects the change.
 */
function withViewer(context: ServiceContext, work: () => void) {
  change(context, work);
  return { viewer: viewerOf(context) };
}

const assetPayload = (context: ServiceContext, id: string) => ({
  viewer: viewerOf(context),
  asset: assets(context).get(id),
});

/**
 * If the account no longer exists, the debt is left undefined instead of failing the request.
 */
function debtPayload(context: ServiceContext, id: string) {
  const account = accounts(context).get(id);
  return { viewer: viewerOf(context), debt: account && describeDebt(context, account) };
}

const toggleBatch: MutationResolvers['toggleBatchIncludeInNetWorth'] = (_, { input }, context) =>
  change(context, (householdId) => {
    const { db } = context;
    // 'home' stands for mortgages and properties together, 'checking' for checking accounts alone.
    const [flag, isHome] = [Number(input.includeInNetWorth), input.assetType === 'home'];
    if (!isHome && input.assetType !== 'checking') refuse('assetType', 'Unknown');
    for (const account of accounts(context).values()) {
      // Debts and other accounts have separate sets of kinds, so each account is classified by the
      // function for its side.
      const kind = isDebt(account) ? debtKindOf(context, account) : accountAssetTypeOf(account);
      if (kind !== (isHome ? 'mortgage' : 'checking')) continue;
      db.prepare('UPDATE accounts SET include_in_net_worth = ? WHERE id = ?').run(flag, account.id);
    }
    // Homes are assets, not accounts, and need their own update. Without it, hiding a home would
    // remove the mortgage from net worth but leave the property in it.
    if (isHome) {
      db.prepare(
        `UPDATE assets SET include_in_net_worth = ? WHERE user_id = ? AND type = 'property'`,
      ).run(flag, householdId);
    }
    return {};
  });

const resolvers: Resolvers = {
  Mutation: {
    toggleBatchIncludeInNetWorth: toggleBatch,
    setGrowActivated: (_, __, context) =>
      withViewer(context, () => saveSetting(context, 'grow_activated', 'on')),
    createAsset(_, { input }, context) {
      // The last two callbacks let changeOnce check whether the asset from an earlier try still
      // exists, and delete it if that try has to be taken back.
      const { result } = changeOnce(
        context,
        'createAsset',
        input,
        (_, __, isFirst) => addAsset(context, isFirst ? input : withoutSuggestion(input)),
        (id) => assets(context).has(id),
        (id) => context.db.prepare('DELETE FROM assets WHERE id = ?').run(id),
      );
      return assetPayload(context, result);
    },
    updateAsset(_, { input }, context) {
      change(context, () => changeAsset(context, input));
      return assetPayload(context, input.assetNodeId);
    },
    deleteAsset(_, { input }, context) {
      // The lookup is part of the work, so a repeat that changeOnce recognizes doesn't fail
      // because the asset is already gone.
      changeOnce(context, 'deleteAsset', input, () => {
        const { id } = requireAsset(context, input.assetNodeId);
        context.db.prepare('DELETE FROM assets WHERE id = ?').run(id);
      });
      return { deletedId: input.assetNodeId };
    },
    createAssetValue(_, { input }, context) {
      change(context, () => {
        const { id } = requireAsset(context, input.assetNodeId);
        // The date may carry a time, which is cut off: 2024-05-10T08:00:00Z becomes 2024-05-10.
        const day = requirePastDay(context, 'date', input.date.split('T')[0]!);
        saveValue(context, id, day, requireAmount('valueCents', input.valueCents));
      });
      return assetPayload(context, input.assetNodeId);
    },
    updateAssetValue(_, { input }, context) {
      const assetId = change(context, () => {
        const value = requireValue(context, input.assetValueNodeId);
        const day = requirePastDay(context, 'date', input.date);
        // If the asset already has a value on the new day, replaces that value. The changed value
        // keeps its id.
        context.db
          .prepare(
            `UPDATE OR REPLACE asset_values SET date = ?, cents = ?, source = 'manual' WHERE id = ?`,
          )
          .run(day, requireAmount('valueCents', input.valueCents), value.id);
        // A value moved to today also replaces those of later days, just as a newly entered one
        // does. The moved row itself stays, because only days after it are deleted.
        forgetLater(context, ['asset_values', 'asset_id'], value.asset_id, day);
        return value.asset_id;
      });
      return assetPayload(context, assetId);
    },
    deleteAssetValue(_, { input }, context) {
      const { result: assetId } = changeOnce(context, 'deleteAssetValue', input, () => {
        const value = requireValue(context, input.assetValueNodeId);
        // Other code, such as the new estimate after an address change, reads the latest value
        // without checking that there is one.
        if (valuesOf(context, value.asset_id).length === 1)
          refuse('assetValueNodeId', 'An asset needs at least one value');
        context.db.prepare('DELETE FROM asset_values WHERE id = ?').run(value.id);
        return value.asset_id;
      });
      return assetPayload(context, assetId);
    },
    deletePotentialAccountOrAsset(_, { input }, context) {
      changeOnce(context, 'deletePotentialAccountOrAsset', input, () =>
        removeSuggestion(context, input.nodeId, 'nodeId'),
      );
      return { viewer: viewerOf(context) };
    },
    createManualDebt(_, { input }, context) {
      // Looks only at the table's own keys, so that an inherited name such as toString doesn't
      // count as a loan type.
      const add = () =>
        Object.hasOwn(COLLATERAL_TYPES, input.type)
          ? refuse('type', 'This loan needs its asset')
          : addDebt(context, input);
      const stands = (id: string) => accounts(context).has(id);
      const takeBack = (id: string) => deleteAccount(context.db, id);
      const { result } = changeOnce(context, 'createManualDebt', input, add, stands, takeBack);
      return debtPayload(context, result);
    },
    createManualAssetBackedDebt(_, { input }, context) {
      // If the response is lost, the app no longer offers the chosen asset, so the retry lacks
      // `existingAssetId`. Removes the id here, so that both requests are equal.
      const request = { ...input, existingAssetId: null };
      // Can change while changeOnce runs: taking back an earlier try returns the asset to use for
      // the next one.
      let { existingAssetId } = input;
      const { result } = changeOnce(
        context,
        'createManualAssetBackedDebt',
        request,
        (_, __, isFirst) => {
          // Builds the loan only when the work runs, so that it sees an asset id set by the
          // callback below. Building it earlier would lose that id.
          const loan = { ...input, existingAssetId };
          return addAssetBackedDebt(context, isFirst ? loan : withoutSuggestion(loan));
        },
        ({ loanId }) => collateralOf(context, { id: loanId }) !== undefined,
        (former) => {
          // Taking the loan back brings back the choice of asset that the retry could no longer
          // send.
          existingAssetId = undoAddAssetBackedDebt(context, former);
        },
      );
      return debtPayload(context, result.loanId);
    },
    replaceManualDebtWithLinkedAccount(_, { input }, context) {
      changeOnce(context, 'replaceManualDebtWithLinkedAccount', input, () =>
        replaceDebt(context, input),
      );
      return { viewer: viewerOf(context) };
    },
    ignoreCreditReportDebt: (_, { input: { creditAccountUid } }, context) =>
      withViewer(context, () => {
        // Has to come before associate, which would store the debt as ignored and without an
        // account.
        if (isAdded(context, creditAccountUid))
          refuse('creditAccountUid', 'This loan has already been added');
        associate(context, creditAccountUid, 'ignored');
      }),
  },
};

export default resolvers;
