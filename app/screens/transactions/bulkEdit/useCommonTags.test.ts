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
  'for transactions with the tags %j, the tag sheet preselects "%s" (each letter is a tag)',
  async (tags, common) => {
    const selected = tags.map(tagged) as unknown as Selected;
    const { result } = await renderHook(() => useCommonTags(selected));
    expect(result.current.commonTags.map(({ id }) => id).join('')).toBe(common);
  },
);
