import { BUILD_VARIABLES } from '~/config/buildVariables';

export const VAULT = {
  vaultId: BUILD_VARIABLES.VGS_VAULT_ID ?? 'local',
  environment: 'sandbox',
  routeId: BUILD_VARIABLES.VGS_ROUTE_ID ?? '00000000-0000-4000-8000-000000000000',
};

export const getVgsEnvironment = (): string => VAULT.environment;

/**
 * Returns whether a value is a token from this environment's vault, and therefore not the Social
 * Security number itself.
 */
export const isValidVgsTokenUuid = (value: unknown): value is string =>
  typeof value === 'string' && new RegExp(`^tok_${getVgsEnvironment()}_[A-Za-z0-9]+$`).test(value);
