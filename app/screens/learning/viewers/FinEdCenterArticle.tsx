/*
 * Shows an article over the full screen: picture, text, feedback and an action button, with a
 * title bar that fades in. Each scroll event feeds two things, the shared offset behind the bar's
 * opacity and `reach`, which reports how far the reader has got. The close button ends the viewing
 * first and then closes the screen.
 */
import {
  useWindowDimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import {
  Box,
  BoxAnimated,
  Icon,
  Pressable,
  Row,
  SafeAreaBox,
  ScrollBox,
  Text,
} from '~/component-library';
import { FinEdImage } from '~/components/learning/FinEdImage';
import type { ArticleItem } from '~/components/learning/FinEdItem';
import { isValidFinEdAction } from '~/models/learning/determineCtaType';
import { getDurationAndCategory, withImageSize } from '~/models/learning/labels';
import { ActionButton } from './ActionButton';
import { FinEdCenterFeedback, getFeedbackText } from './FinEdCenterFeedback';
import { MarkdownContent } from './markdown/MarkdownContent';
import { COMPLETION_THRESHOLD } from './useFinEdCenterContentTrackEvent';
import { useViewing, type ViewerProps } from './useViewing';

const LARGE = 'qz-dimension-border-radius-large';
/**
 * The picture touches the top edge of the screen, so only its lower corners are rounded.
 */
const BOTTOM_CORNERS = { bottomLeft: LARGE, bottomRight: LARGE } as const;
const BAR_HEIGHT = 56;

export function FinEdCenterArticle(props: ViewerProps<ArticleItem>) {
  const { item, entryPoint, close } = props;
  const { headingImage, body } = item.content;
  // Serves both as the picture size to request and as the scroll distance over which the title bar
  // appears.
  const side = useWindowDimensions().width - 32;
  const { reach, end } = useViewing(props, COMPLETION_THRESHOLD, { endsWhenGone: false });
  // A shared value instead of state, so that scrolling changes the opacity without rendering the
  // whole article again.
  const offset = useSharedValue(0);
  // In a window 400 wide, `side` is 368: an offset of 184 gives an opacity of 0.5, and from 368 on
  // it stays at 1.
  const titleStyle = useAnimatedStyle(() => ({ opacity: Math.min(1, offset.get() / side) }));

  const updateMaxScrollPercent = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    offset.set(contentOffset.y);
    // The offset is divided by the distance that can be scrolled, not by the full height: with
    // 2800 of content in a window of 800, an offset of 900 gives 900 / 2000 = 0.45. `Math.max`
    // keeps the divisor positive if the article fits on the screen.
    reach(contentOffset.y / Math.max(1, contentSize.height - layoutMeasurement.height));
  };
  // `end` has to come first, because `close` may remove this component.
  const exitHandler = () => {
    end();
    close();
  };

  // The order matters: the title bar lies over the scroll view, and the close button over the bar.
  // The bar is there even while its opacity is 0, so `pointerEvents="none"` lets touches through
  // to the article and `aria-hidden` keeps screen readers from finding the title there.
  // `staysOpen` lets the reader come back to the article after visiting an external page.
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <ScrollBox flex={1} scrollEventThrottle={16} onScroll={updateMaxScrollPercent}>
        <FinEdImage
          src={withImageSize(headingImage.src, side, side)}
          description={headingImage.description}
          aspectRatio={1}
          borderRadius={BOTTOM_CORNERS}
        />
        <SafeAreaBox edges={['bottom']} p={3} gap={2}>
          <Text.Tracked color="qz-color-text-subtle">{getDurationAndCategory(item)}</Text.Tracked>
          <MarkdownContent content={body} />
          <Box
            mv={2}
            p={3}
            gap={2}
            b={1}
            borderColor="qz-color-border-default"
            borderRadius={LARGE}
          >
            <Text.HeadingXSmall align="center">{getFeedbackText(item)}</Text.HeadingXSmall>
            <FinEdCenterFeedback item={item} entryPoint={entryPoint} buttonAlignment="center" />
          </Box>
          <ActionButton
            action={item.action}
            label="Return to dashboard"
            close={isValidFinEdAction(item.action) ? exitHandler : close}
            staysOpen
          />
        </SafeAreaBox>
      </ScrollBox>
      <BoxAnimated
        position="absolute"
        top={0}
        left={0}
        right={0}
        style={titleStyle}
        pointerEvents="none"
        aria-hidden
      >
        <SafeAreaBox edges={['top']} backgroundColor="qz-color-surface-default">
          <Row
            height={BAR_HEIGHT}
            ph={8}
            bb={1}
            borderColor="qz-color-border-default"
            alignItems="center"
            justifyContent="center"
          >
            <Text.ParagraphLarge align="center" numberOfLines={1}>
              {item.title}
            </Text.ParagraphLarge>
          </Row>
        </SafeAreaBox>
      </BoxAnimated>
      <SafeAreaBox edges={['top']} position="absolute" top={0} right={0}>
        <Pressable
          m={1}
          p={1}
          hitSlop={4}
          backgroundColor="qz-color-surface-default"
          borderRadius="qz-dimension-border-radius-round"
          accessibilityLabel="Close Article"
          onPress={exitHandler}
        >
          <Icon name="close" />
        </Pressable>
      </SafeAreaBox>
    </Box>
  );
}
