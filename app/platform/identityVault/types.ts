import type { Ref } from 'react';
import type { TextInputProps } from 'react-native';

export interface VaultConfiguration {
  vaultId: string;
  environment: string;
  routeId: string;
}

export interface VaultAnswer {
  /** As of HTTP. */
  status: number;
  /** The alias that stands for each field's value. */
  data: Record<string, string>;
}

/** Gathers what is typed into the inputs made for it. Nothing of it reaches the app. */
export interface VaultCollector {
  tokenize: () => Promise<VaultAnswer>;
  /** For the vault's own inputs. */
  register: (fieldName: string, read: () => string) => () => void;
}

export interface IdentityVault {
  createCollector: (configuration: VaultConfiguration) => VaultCollector;
}

export interface VaultTextInputProps extends Omit<
  TextInputProps,
  'ref' | 'value' | 'defaultValue' | 'onChangeText' | 'onChange'
> {
  collector: VaultCollector;
  fieldName: string;
  type: 'ssn';
  /** How the vault keeps the value, and what its alias looks like. */
  tokenization: { storage: 'VOLATILE' | 'PERSISTENT'; format: 'UUID' };
  ref?: Ref<{ focus: () => void }>;
  onStateChange?: (state: VaultInputState) => void;
}

export interface VaultInputState {
  isValid: boolean;
  inputLength: number;
}
