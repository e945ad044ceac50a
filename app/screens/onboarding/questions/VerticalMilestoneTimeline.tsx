/*
 * Draws a vertical list of steps, each an icon badge with text, joined by short dashed lines.
 */
import { Box, Icon, Row, Text, type IconName } from '~/component-library';

export interface Milestone {
  icon: IconName;
  status?: 'inProgress';
  text: string;
}

/**
 * Sizes the badge and the connector column alike, which keeps the dashes centred under the icons.
 * Half of it, 22, is the radius that makes the badge round.
 */
const BADGE = 44;

/**
 * The last step gets no connector: three steps draw two. The dashes need 30 units before gaps, so
 * `overflow` clips them to the 24 available.
 */
export const VerticalMilestoneTimeline = ({ steps }: { steps: readonly Milestone[] }) => (
  <Box pv={2}>
    {steps.map(({ icon, status, text }, index) => (
      <Box key={text}>
        <Row alignItems="center">
          <Box
            width={BADGE}
            height={BADGE}
            alignItems="center"
            justifyContent="center"
            style={{ borderRadius: BADGE / 2 }}
            backgroundColor={status ? 'qz-color-fill-semantic-info-subtle' : 'qz-color-fill-accent'}
          >
            <Icon
              name={icon}
              size={24}
              color={status ? 'qz-color-icon-semantic-info-bold' : 'qz-color-icon-disabled'}
            />
          </Box>
          <Text.ParagraphLarge ml={3} flex={1}>
            {text}
          </Text.ParagraphLarge>
        </Row>
        {index < steps.length - 1 && (
          <Box width={BADGE} height={24} gap={0.5} alignItems="center" overflow="hidden">
            {[0, 1, 2].map((dash) => (
              <Box key={dash} width={3} height={10} backgroundColor="qz-color-fill-accent" />
            ))}
          </Box>
        )}
      </Box>
    ))}
  </Box>
);
