/*
 * Draws a chip for each filter in a row that scrolls sideways. The parent owns the selection: a
 * press only reports the chip's value, and the chip is highlighted when that value comes back.
 */
import { Chip, ScrollBox } from '~/component-library';
import type { SectionFilter, sectionFilters as allFilters } from './sectionFilters';

interface Props {
  sectionFilters: typeof allFilters;
  selectedSection: SectionFilter;
  setSelectedSection: (section: SectionFilter) => void;
  searchValue: string;
}

/**
 * Buttons that limit the list to one type of category. Hidden during a search, which covers all
 * types.
 */
export function SectionFilters({
  sectionFilters,
  selectedSection,
  setSelectedSection,
  searchValue,
}: Props) {
  // Only the chips disappear, and the selection remains with the parent. If the user empties the
  // search by hand, the earlier section is shown again.
  if (searchValue !== '') return null;
  // The setting for taps lets a chip react to the first press while the keyboard is open.
  return (
    <ScrollBox
      horizontal
      flexGrow={0}
      flexShrink={0}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ flexDirection: 'row', gap: 8, padding: 16 }}
    >
      {sectionFilters.map(({ label, value }) => (
        <Chip
          key={value}
          label={label}
          accessibilityLabel={label}
          variant={value === selectedSection ? 'primary' : 'secondary'}
          isSelected={value === selectedSection}
          onPress={() => setSelectedSection(value)}
        />
      ))}
    </ScrollBox>
  );
}
