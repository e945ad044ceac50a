/*
 * Checks which tags `useCommonTags` preselects. Each string is one transaction and each of its
 * letters one tag, so ['AB', 'BA'] means two transactions with the same two tags in a different
 * order.
 */
import { renderHook } from '@testing-library/react-native';
import { useCommonTags } from './useCommonTags';

type Selected = Parameters<typeof useCommonTags>[0];

const tagged = (ids: string) => ({
  transactionTags: ids.split('').map((id) => ({ id, tagName: id, colors: { base: '#000000' } })),
});

test.each([
  [['A', 'A', 'B'], ''],
  [['A', 'AB'], ''],
  [['AB', 'A'], ''],
  [['AB', 'BA'], 'AB'],
  [['AB'], 'AB'],
])(
  'tags are preselected in bulk edit only if all selected transactions have the same ones (case %#)',
  async (tags, common) => {
    const selected = tags.map(tagged) as unknown as Selected;
    const { result } = await renderHook(() => useCommonTags(selected));
    expect(result.current.commonTags.map(({ id }) => id).join('')).toBe(common);
  },
);
