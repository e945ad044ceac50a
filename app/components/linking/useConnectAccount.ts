/*
 * Gives components two functions for opening a bank's sign-in window, one for a new connection and
 * one to update an existing connection. Both take their link creators from `usePlaidLinkContext`,
 * so the hook throws outside that context's provider. Each call passes through its own
 * `debounceLeading` wrapper before it reaches the module that does the work. For an update, the
 * account may arrive as a GraphQL fragment reference or as a plain object, and it is unwrapped
 * first.
 */
import { useMemo } from 'react';
import type { FragmentType } from '~/graphql/getFragment';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import { debounceLeading } from '~/utilities/timing/debounceLeading';
import type { ConnectAccountOptions, UpdateMasterAccountOptions } from './ConnectAccountOptions';
import { connectNewMasterAccount } from './connectNewMasterAccount';
import { updateMasterAccount } from './updateMasterAccount';
import {
  UseConnectAccount_MasterAccountFragmentDoc as masterAccountDocument,
  type UseConnectAccount_MasterAccountFragment as MasterAccount,
} from './UseConnectAccount.generated';
import { usePlaidLinkContext } from './usePlaidLinkContext';

const DOUBLE_TAP_MS = 500;

interface Settings {
  /** Lets the user choose the institution in the sign-in window itself. */
  displayPlaidInstitutionList?: boolean;
}

/**
 * Returns the functions that open a bank's sign-in window. The callbacks in their options are
 * called even if the user has left the screen.
 */
export function useConnectAccount({ displayPlaidInstitutionList = false }: Settings = {}) {
  const { createNewLink, createUpdateLink } = usePlaidLinkContext();
  // Keeps the same wrappers between renders. If they were created on every render, a render
  // between two taps would give the second tap a new wrapper that knows nothing of the first.
  return useMemo(
    () => ({
      connectNewMasterAccount: debounceLeading(
        (options: ConnectAccountOptions = {}) =>
          connectNewMasterAccount({ createNewLink, displayPlaidInstitutionList }, options),
        DOUBLE_TAP_MS,
      ),
      updateMasterAccount: debounceLeading(
        (
          masterAccount: FragmentType<typeof masterAccountDocument> | MasterAccount,
          options: UpdateMasterAccountOptions,
        ) =>
          updateMasterAccount(
            createUpdateLink,
            getFragmentOrLegacyType<MasterAccount>(masterAccountDocument, masterAccount),
            options,
          ),
        DOUBLE_TAP_MS,
      ),
    }),
    [createNewLink, createUpdateLink, displayPlaidInstitutionList],
  );
}
