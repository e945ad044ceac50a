/*
 * Renders a centered message for an empty tag breakdown and leaves the choice of an icon to the
 * caller. The cohort flag changes only the headline; the hint about tagging a transaction is the
 * same for everyone.
 */
import { Box, IconContained, Text } from '~/component-library';

interface Props {
  includeIcon: boolean;
  isInImprovedTagsManagementCohort: boolean;
}

/** Shown instead of the list of tags if no tag has any spending. */
export const NoTagsContent = ({ includeIcon, isInImprovedTagsManagementCohort }: Props) => (
  <Box p={3} gap={1} alignItems="center">
    {includeIcon && <IconContained name="tag" size={56} mb={1} />}
    <Text.LabelLarge align="center">
      {isInImprovedTagsManagementCohort ? 'No tagged spending in this period' : 'No tags used yet'}
    </Text.LabelLarge>
    <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
      Tag a transaction to add up a trip, a project or anything else, whatever its category.
    </Text.ParagraphRegular>
  </Box>
);
