/*
 * Asks how the user likes a feature, and closes after one tap on a face. By the time `Faces` calls
 * `finish`, it has already submitted the rating or started to open the reason form, so `finish`
 * just passes the face on and closes.
 */
import { Box, Button, Text } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { Faces } from './Faces';
import type { FaceName } from './feedbackConstants';
import { tellSupportChat } from './submitFace';

interface Props {
  feature: string;
  title?: string;
  description?: string;
  onFeedbackGiven?: (face: FaceName) => void;
  /**
   * The Close button calls this directly, so `onFeedbackGiven` does not run when no face was
   * chosen.
   */
  onRequestClose: () => void;
}

export function FeatureFeedbackPromptSheet(props: Props) {
  const { feature, title, description, onFeedbackGiven, onRequestClose } = props;
  const appName = useAppName();
  const finish = (face: FaceName) => {
    // The feature is appended here even for `carvolin`, where `FeedbackPrompt` uses the plain
    // `emoji_feedback_face`.
    tellSupportChat(`emoji_feedback_face_${feature}`, face);
    onFeedbackGiven?.(face);
    onRequestClose();
  };
  return (
    <Box pv={3} ph={2} gap={2} alignItems="center">
      <Text.LabelLarge align="center" accessibilityRole="header">
        {title ?? `How are you liking ${appName}?`}
      </Text.LabelLarge>
      <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
        {description ??
          'Whether you love our app experience or feel like we could do better — we would like to know!'}
      </Text.ParagraphRegular>
      <Faces feature={feature} onPress={finish} />
      <Button label="Close" width="wide" onPress={onRequestClose} />
    </Box>
  );
}
