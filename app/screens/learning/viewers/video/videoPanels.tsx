/*
 * Provides the panels that accompany the video: one for its end, one with a link to the
 * transcript, and one for a failed load. They share the card look in `PANEL`, and two of them
 * share `Heading`. None of them holds state; closing and retrying are left to callbacks from the
 * parent.
 */
import { Box, Button, ContentRow, Text } from '~/component-library';
import { isValidFinEdAction } from '~/models/learning/determineCtaType';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ParamsOf } from '~/navigation/helpers/RouteParams';
import { ActionButton } from '../ActionButton';
import { FinEdCenterFeedback, getFeedbackText } from '../FinEdCenterFeedback';

/**
 * The transcript route's own parameters, so the settings panel can hand its props straight on to
 * that route.
 */
type Props = ParamsOf<Route.AppModal_FinEdCenterVideoTranscript>;

/**
 * `as const` keeps the literal token names, which would otherwise widen to `string` when spread
 * into `Box`.
 */
const PANEL = {
  mh: 2,
  mb: 2,
  overflow: 'hidden',
  backgroundColor: 'qz-color-fill-default',
  borderRadius: 'qz-dimension-border-radius-large',
} as const;

const Heading = ({ title, text }: { title: string; text: string }) => (
  <Box gap={1}>
    <Text.HeadingXSmall align="center" accessibilityRole="header">
      {title}
    </Text.HeadingXSmall>
    <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
      {text}
    </Text.ParagraphRegular>
  </Box>
);

/**
 * The action button appears only if the content's action passes `isValidFinEdAction`. It receives
 * `onRequestClose` as its `close` callback.
 */
export const FinEdCenterVideoComplete = ({
  content,
  entryPoint,
  onRequestClose,
}: Props & { onRequestClose: () => void }) => (
  <Box {...PANEL} p={3} gap={2}>
    <Heading title="Thanks for watching!" text={getFeedbackText(content)} />
    <FinEdCenterFeedback item={content} entryPoint={entryPoint} buttonAlignment="center" />
    {isValidFinEdAction(content.action) && (
      <ActionButton
        action={content.action}
        label={content.action.label}
        width="full-width"
        close={onRequestClose}
      />
    )}
  </Box>
);

export const FinEdCenterVideoSettings = ({ content, entryPoint }: Props) => (
  <Box {...PANEL}>
    <ContentRow
      label="View Transcript"
      indicator="chevronRight"
      onPress={() =>
        void openModal(Route.AppModal_FinEdCenterVideoTranscript, { content, entryPoint })
      }
    />
  </Box>
);

/**
 * The polite live region lets Android's screen reader announce the failure without interrupting
 * current speech.
 */
export const VideoFailed = ({ onRetry }: { onRetry: () => void }) => (
  <Box {...PANEL} p={3} gap={2} accessibilityLiveRegion="polite">
    <Heading title="The video didn’t load" text="Check your connection and try again." />
    <Button label="Try again" width="full-width" onPress={onRetry} />
  </Box>
);
