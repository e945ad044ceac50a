/*
 * Shows the learning library as one scrolling list below a row of filter chips. The chosen filter
 * is the screen's only state of its own: it goes down to the chips and also decides the variables
 * of the query. Pressing a chip therefore changes the state, the query asks for other content, and
 * the list is drawn from the new answer.
 */
import { useState } from 'react';
import { Box, Chip, Row, SafeAreaBox, ScrollBox, Spinner } from '~/component-library';
import { readItems } from '~/components/learning/FinEdItem';
import {
  useFinEdContentItemIcon,
  useFinEdContentTypeDisplay,
} from '~/components/learning/itemLabels';
import { useQuery } from '~/graphql/useQuery';
import type { FinEdContentType } from '~/models/learning/vocabulary';
import { LearningAllContentDocument } from './Learning.generated';
import { LearningFilteredContentList } from './LearningFilteredContentList';

type Filter = FinEdContentType | undefined;

/**
 * The leading `undefined` becomes the "All" chip, which stands for no filter.
 */
const FILTERS: Filter[] = [undefined, 'article', 'video', 'quiz', 'slideshow'];

interface FiltersProps {
  selectedFilter: Filter;
  onFilterChange: (filter: Filter) => void;
}

/**
 * Each chip is a component of its own, so it can call the hooks for its label and icon. Pressing
 * the selected chip reports `undefined`: with `video` selected, pressing "Video" goes back to
 * "All".
 */
function FilterChip({ filter, selectedFilter, onFilterChange }: FiltersProps & { filter: Filter }) {
  const isSelected = filter === selectedFilter;
  return (
    <Chip
      label={useFinEdContentTypeDisplay(filter) ?? 'All'}
      iconLeft={useFinEdContentItemIcon(filter)}
      variant={isSelected ? 'primary' : 'secondary'}
      isSelected={isSelected}
      onPress={() => onFilterChange(isSelected ? undefined : filter)}
    />
  );
}

const LearningAllContentFilters = (props: FiltersProps) => (
  <ScrollBox horizontal showsHorizontalScrollIndicator={false}>
    <Row p={2} gap={1}>
      {FILTERS.map((filter) => (
        <FilterChip key={filter ?? 'all'} filter={filter} {...props} />
      ))}
    </Row>
  </ScrollBox>
);

export function LearningAllContentL2({ initialFilter }: { initialFilter?: Filter }) {
  const [filter, setFilter] = useState(initialFilter);
  // Without a filter, `type` is left out of the variables; `quiz` gives `{ type: ['quiz'] }`.
  const [{ data }] = useQuery({
    query: LearningAllContentDocument,
    variables: filter ? { type: [filter] } : {},
    isEssential: true,
  });
  // An empty array is truthy, so it reaches the list and its message; only missing content shows
  // the spinner.
  const content = data?.viewer?.financialEducationCenter.filteredFinEdContent;
  return (
    <ScrollBox flex={1} backgroundColor="qz-color-surface-subtle">
      <SafeAreaBox edges={['left', 'right', 'bottom']}>
        <LearningAllContentFilters selectedFilter={filter} onFilterChange={setFilter} />
        {!content ? (
          <Box p={6} alignItems="center">
            <Spinner size="large" />
          </Box>
        ) : (
          <LearningFilteredContentList content={readItems(content)} />
        )}
      </SafeAreaBox>
    </ScrollBox>
  );
}
