/*
 * Shows the user's own tags and the standard ones in two cards, from a single query. Both
 * connections are flattened to nodes and converted to the same tag shape, so one row component
 * draws them all. The custom tags also pass through a visibility hook before they are listed, and
 * their card ends with a row for adding another.
 */
import { useMemo } from 'react';
import {
  Box,
  Card,
  CardText,
  ContentRow,
  SafeAreaBox,
  ScrollBox,
  SkeletonContentRow,
  SkeletonLineOfText,
} from '~/component-library';
import { useTransactionTagsCreate } from '~/components/tags/useTransactionTagsCreate';
import { toTransactionTag } from '~/components/transactions/tags/toTransactionTag';
import { useVisibleTransactionTags } from '~/components/transactions/tags/useVisibleTransactionTags';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { TransactionTagListDocument } from './Organize.generated';
import { TransactionListItemTag } from './TransactionListItemTag';

const DESCRIPTION =
  'Create custom tags to group together transactions that belong to different categories, like your total spend on a recent vacation or renovation project.';

/**
 * The two entries are at once the React keys and the variants of the skeleton row, so the
 * placeholder cards differ slightly.
 */
const Skeleton = () => (
  <Box p={2} pt={3} gap={3}>
    {['a', 'b'].map((variant) => (
      <Card key={variant}>
        <Box p={2}>
          <SkeletonLineOfText />
        </Box>
        <SkeletonContentRow variant={variant} />
      </Card>
    ))}
  </Box>
);

/**
 * All hooks stand above the loading check, so they also run while data is undefined and must cope
 * with missing connections.
 */
export function TransactionTagListScreen() {
  const { createCustomTag } = useTransactionTagsCreate({ openedFrom: 'Transaction Tag Settings' });
  const [{ data, fetching }] = useQuery({ query: TransactionTagListDocument });
  const custom = useMemoizedNodesFromConnection(data?.viewer?.transactionTags);
  const standard = useMemoizedNodesFromConnection(data?.viewer?.syntheticTransactionTags);
  // The converted array is memoized on the nodes, so the visibility hook receives the same array
  // until the nodes change. Without this, map would hand it a new one on each render.
  const { tags } = useVisibleTransactionTags(useMemo(() => custom.map(toTransactionTag), [custom]));
  // Past this point data is set, but tags may still be undefined, hence the optional call in the
  // list.
  if (fetching || !data) return <Skeleton />;
  return (
    <ScrollBox flex={1}>
      <SafeAreaBox edges={['bottom']} ph={2} pv={3} gap={3}>
        <Card title="Custom Tags" text={<CardText description={DESCRIPTION} />}>
          <Box bt={1} borderColor="qz-color-border-default">
            {tags?.map((tag) => (
              <TransactionListItemTag key={tag.id} tag={tag} border />
            ))}
            <ContentRow icon="addCircle" label="Add Custom Tag" onPress={() => createCustomTag()} />
          </Box>
        </Card>
        <Card title="Standard Tags">
          {standard.map((tag) => (
            <TransactionListItemTag key={tag.id} tag={toTransactionTag(tag)} />
          ))}
        </Card>
      </SafeAreaBox>
    </ScrollBox>
  );
}
