import { useQuery } from '~/graphql/useQuery';
import { UserUiSettingsDocument } from './UserUiSettings.generated';

/**
 * Returns the preferences that the service stores for the user, such as how to split a transaction.
 * Null until they have loaded.
 */
export function useUserUiSettings() {
  const [{ data }] = useQuery({ query: UserUiSettingsDocument, variables: {} });
  return data?.viewer?.userUiSettings ?? null;
}
