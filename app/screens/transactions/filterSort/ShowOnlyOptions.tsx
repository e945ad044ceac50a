/*
 * Renders the "Show only" rows with a border between them; an option's own props are spread last,
 * so they win over the border set here.
 */
import { ContentRowSelectable, SectionHeader } from '~/component-library';
import type { ShowOnlyOption } from './getShowOnlyOptions';

export const ShowOnlyOptions = ({
  showOnlyOptions,
}: {
  showOnlyOptions: readonly ShowOnlyOption[];
}) => (
  <>
    <SectionHeader label="Show only" />
    {showOnlyOptions.map((option, index) => (
      <ContentRowSelectable
        key={`show-only-option-${index}`}
        border={index < showOnlyOptions.length - 1}
        {...option}
      />
    ))}
  </>
);
