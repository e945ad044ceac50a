import { useQuery } from '~/graphql/useQuery';
import { UseCategoryListDocument, type UseCategoryListQuery } from './UseCategoryList.generated';

/** Returns the user's categories, or undefined until they are loaded. */
export function useCategoryListQuery(): UseCategoryListQuery | undefined {
  const [{ data }] = useQuery({ query: UseCategoryListDocument, isEssential: true });
  return data;
}
