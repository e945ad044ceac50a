import { useQuery } from '~/graphql/useQuery';
import { UserUiSettingsDocument } from './UserUiSettings.generated';

/** What the user has chosen about the interface on any device; null until it is known. */
export function useUserUiSettings() {
  const [{ data }] = useQuery({ query: UserUiSettingsDocument, variables: {} });
  return data?.viewer?.userUiSettings ?? null;
}
