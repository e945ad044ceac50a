import { useQuery } from '~/graphql/useQuery';
import { UseCategoryListDocument, type UseCategoryListQuery } from './UseCategoryList.generated';

/** The user's categories, or nothing until they are there. */
export function useCategoryListQuery(): UseCategoryListQuery | undefined {
  const [{ data }] = useQuery({ query: UseCategoryListDocument, isEssential: true });
  return data;
}
