/*
 * Shows the question with a row of faces, or a thank-you card once `feedbackGiven` is true. It
 * keeps no state: a tap goes up through `onFacePress`, and the parent answers by changing
 * `feedbackGiven`. The card takes the place of the faces, so the user can't rate again while it is
 * shown.
 */
import { Box, Card, Icon, Row, Text, type SpacingProps } from '~/component-library';
import { Face } from './Face';
import { FACES_NAMES, type FaceName } from './feedbackConstants';

interface Props extends SpacingProps {
  onFacePress: (face: FaceName) => void;
  feedbackGiven: boolean;
  /**
   * Null selects the default question, which is built from `featureName`. An empty string would be
   * shown as it is.
   */
  title: string | null;
  featureName: string;
}

const Faces = ({ onPress }: { onPress: (face: FaceName) => void }) =>
  FACES_NAMES.map((face) => <Face key={face} face={face} shadow="shadow03" onPress={onPress} />);

export const FeedbackPromptUI = ({
  onFacePress,
  feedbackGiven,
  title,
  featureName,
  ...layout
}: Props) => (
  <Box alignItems="center" gap={1} {...layout}>
    <Text.Tracked align="center" color="qz-color-text-subtle">
      {title ?? `How are you liking ${featureName}?`}
    </Text.Tracked>
    <Row
      minHeight={80}
      alignItems="center"
      justifyContent="center"
      flexWrap="wrap"
      accessibilityLiveRegion="polite"
    >
      {feedbackGiven ? (
        <Card>
          <Row pv={2} ph={3} gap={1} alignItems="center">
            <Icon name="checkCircle" color="qz-color-icon-semantic-success" />
            <Text.ParagraphLarge weight="demibold" align="center">
              Thanks for your feedback!
            </Text.ParagraphLarge>
          </Row>
        </Card>
      ) : (
        <Faces onPress={onFacePress} />
      )}
    </Row>
  </Box>
);
