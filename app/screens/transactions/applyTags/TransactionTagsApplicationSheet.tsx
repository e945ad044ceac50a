import { Box, Spinner, useMediaQueries } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import type { ApplyTagsProps } from './ApplyTagsProps';
import { ApplyTagsSheet } from './ApplyTagsSheet';
import { ApplyTagsSheetSectioned } from './ApplyTagsSheetSectioned';
import { TransactionTagsCohortCheckDocument } from './TransactionTagsCohortCheck.generated';

/** Chooses the tags of one transaction or of several. */
export function TransactionTagsApplicationSheet(props: ApplyTagsProps) {
  const { screenHeight } = useMediaQueries();
  const [{ data, fetching }] = useQuery({ query: TransactionTagsCohortCheckDocument });
  if (!data && fetching) {
    return (
      <Box minHeight={screenHeight / 2} alignItems="center" justifyContent="center">
        <Spinner variant="primary" />
      </Box>
    );
  }
  const isSectioned = data?.viewer?.improvedManageTags.slug === 'improved-tags-management_on';
  return isSectioned ? <ApplyTagsSheetSectioned {...props} /> : <ApplyTagsSheet {...props} />;
}
