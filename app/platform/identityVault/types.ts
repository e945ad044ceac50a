import type { Ref } from 'react';
import type { TextInputProps } from 'react-native';

export interface VaultConfiguration {
  vaultId: string;
  environment: string;
  routeId: string;
}

export interface VaultAnswer {
  /** 200, or 400 if a value is missing. */
  status: number;
  /** Maps the name of each field to a random alias, which replaces the typed value. */
  data: Record<string, string>;
}

/**
 * Collects the values that the user types into a `VaultTextInput`. The rest of the app never sees
 * them.
 */
export interface VaultCollector {
  tokenize: () => Promise<VaultAnswer>;
  /**
   * Adds a text input to the collector, so that `tokenize` can call `read` to get the input's
   * value. The returned function removes the input.
   */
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
  /**
   * The vault's storage for the typed value, and the format of the alias that replaces it.
   * Currently unused, because this app's vault stores nothing.
   */
  tokenization: { storage: 'VOLATILE' | 'PERSISTENT'; format: 'UUID' };
  ref?: Ref<{ focus: () => void }>;
  onStateChange?: (state: VaultInputState) => void;
}

export interface VaultInputState {
  isValid: boolean;
  inputLength: number;
}
