/*
 * Shows the breakdown card with two tabs, one for categories and one for tags. The open tab is
 * local state that starts at categories, and both tabs receive the same viewer fragment.
 */
import { memo, useState } from 'react';
import { Card, CardTitle } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { CategoryBreakdown } from './categories/CategoryBreakdown';
import { SpendingBreakdown_ViewerFragmentDoc } from './SpendingBreakdown.generated';
import { TabGroup } from './TabGroup';
import { TagsBreakdown } from './tags/TagsBreakdown';

interface Props {
  viewer: FragmentType<typeof SpendingBreakdown_ViewerFragmentDoc>;
}

/**
 * The selected state takes its type from these keys. A new tab also needs a branch below, or it
 * would show the tags.
 */
const TABS = { categories: { label: 'Categories' }, tags: { label: 'Tags' } };

function SpendingBreakdownTabWrapper(props: Props) {
  const viewer = getFragment(SpendingBreakdown_ViewerFragmentDoc, props.viewer);
  const [selected, setSelected] = useState<keyof typeof TABS>('categories');
  return (
    <>
      <TabGroup tabs={TABS} selected={selected} setSelected={setSelected} />
      {selected === 'categories' ? (
        <CategoryBreakdown viewer={viewer} />
      ) : (
        <TagsBreakdown viewerFragment={viewer} />
      )}
    </>
  );
}

/**
 * memo skips the render while the viewer reference stays the same.
 */
export const SpendingBreakdown = memo(function SpendingBreakdown({ viewer }: Props) {
  return (
    <Card mb={3} title={<CardTitle title="Breakdown" />} testID="spending-breakdown">
      <SpendingBreakdownTabWrapper viewer={viewer} />
    </Card>
  );
});
