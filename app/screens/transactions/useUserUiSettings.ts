import { useQuery } from '~/graphql/useQuery';
import { UserUiSettingsDocument } from './UserUiSettings.generated';

/**
 * Returns the settings of the interface that apply on all of the user's devices. Null until they
 * have loaded.
 */
export function useUserUiSettings() {
  const [{ data }] = useQuery({ query: UserUiSettingsDocument, variables: {} });
  return data?.viewer?.userUiSettings ?? null;
}
