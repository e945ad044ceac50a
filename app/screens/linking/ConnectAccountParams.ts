/*
 * Defines the parameters for connecting an account as a union told apart by `mode`, so that
 * checking `mode` narrows to the fields of that path.
 */
import type { ConnectAccountOptions } from '~/components/linking/ConnectAccountOptions';
import type { AkoyaInstitution } from './akoya/AkoyaLink';
import type { SelectBankOptions } from './selectBank/SelectBankOptions';

/**
 * Picked from `ConnectAccountOptions` so that the callback types stay in step with it.
 */
type AkoyaLinkParams = Pick<
  ConnectAccountOptions,
  'institutionConnectPurpose' | 'disablePolling' | 'onSuccess' | 'onError'
> & { mode: 'akoyaLinkStart'; institution: AkoyaInstitution };

export type SelectBankParams = SelectBankOptions & { mode: 'selectBank' };

export type ConnectAccountParams = SelectBankParams | AkoyaLinkParams;
