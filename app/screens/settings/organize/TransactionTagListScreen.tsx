/*
 * Shows the custom tags and the standard tags in two cards, both filled from a single query. The
 * screen passes the same `viewer` to both lists, and each list takes its own connection from it
 * and converts the nodes with `toTransactionTag` before drawing the rows.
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
import { TransactionTagListDocument, type TransactionTagListQuery } from './Organize.generated';
import { TransactionListItemTag } from './TransactionListItemTag';

const DESCRIPTION =
  'Create custom tags to group together transactions that belong to different categories, like your total spend on a recent vacation or renovation project.';

/**
 * Two placeholder cards stand in for the two lists. The variant also serves as the React key, so
 * the variants must differ.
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

type Props = Pick<TransactionTagListQuery, 'viewer'>;

/**
 * The row for adding a tag comes after the mapped tags and doesn't depend on them, so it shows
 * even if `tags` is empty or undefined.
 */
function CustomTransactionTagList({ viewer }: Props) {
  const { createCustomTag } = useTransactionTagsCreate({ openedFrom: 'Transaction Tag Settings' });
  const custom = useMemoizedNodesFromConnection(viewer?.transactionTags);
  // `map` builds a new array on every call. The memo hands the hook the same array until `custom`
  // itself changes.
  const { tags } = useVisibleTransactionTags(useMemo(() => custom.map(toTransactionTag), [custom]));
  return (
    <Card title="Custom Tags" text={<CardText description={DESCRIPTION} />}>
      <Box bt={1} borderColor="qz-color-border-default">
        {tags?.map((tag) => (
          <TransactionListItemTag key={tag.id} tag={tag} border />
        ))}
        <ContentRow icon="addCircle" label="Add Custom Tag" onPress={() => createCustomTag()} />
      </Box>
    </Card>
  );
}

/**
 * These tags skip `useVisibleTransactionTags`, so every node of the connection gets a row.
 */
function SyntheticTransactionTagList({ viewer }: Props) {
  const standard = useMemoizedNodesFromConnection(viewer?.syntheticTransactionTags);
  return (
    <Card title="Standard Tags">
      {standard.map((tag) => (
        <TransactionListItemTag key={tag.id} tag={toTransactionTag(tag)} />
      ))}
    </Card>
  );
}

export function TransactionTagListScreen() {
  const [{ data, fetching }] = useQuery({ query: TransactionTagListDocument, isEssential: true });
  // The skeleton also replaces lists that are already loaded whenever the query fetches again.
  if (fetching || !data) return <Skeleton />;
  return (
    <ScrollBox flex={1}>
      <SafeAreaBox edges={['bottom']} ph={2} pv={3} gap={3}>
        <CustomTransactionTagList viewer={data.viewer} />
        <SyntheticTransactionTagList viewer={data.viewer} />
      </SafeAreaBox>
    </ScrollBox>
  );
}
