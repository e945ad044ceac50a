/*
 * Shows the introduction to the goal with the given name: a colored header, numbered steps and one
 * button, with social proof below if there is any for that name. An unknown name leads to an
 * "unavailable" page whose button calls onClose. The layout adapts to the media height, with
 * smaller text and a label without forced line breaks on small screens.
 */
import { useMemo } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  Button,
  CloseButton_Deprecated,
  fontStyles,
  Pictogram,
  Row,
  ScrollBoxIfNeeded,
  Text,
  useMediaQueries,
  useTheme,
} from '~/component-library';
import { Unavailable } from '~/components/goals/layout/Unavailable';
import { htmlToComponent } from '~/components/markup/htmlToComponent';
import { getProofs } from '~/components/socialProof/getProofs';
import { SocialProof } from '~/components/socialProof/SocialProof';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { GoalIntroSkyline } from '../pictures/GoalIntroSkyline';
import { GOALS } from './GOALS';

interface Props {
  name: string;
  /** If set, the button performs this action instead of the goal's own action from `GOALS`. */
  onButtonPress?: (() => unknown) | undefined;
  onClose: () => void;
}

const MEDIUM = fontStyles.getFontStyle({ family: 'ZUDO Text', weight: 'medium' });

export function GoalIntro({ name, onButtonPress, onClose }: Props) {
  const { color } = useTheme();
  const { mediaHeight } = useMediaQueries();
  // This hook stands above the early return for unknown goals because React needs the same hooks
  // to run on each render.
  const proofs = useMemo(() => new Map(Object.entries(getProofs())).get(name), [name]);
  // Plain indexing would also find inherited members, so a name such as "constructor" would pass
  // for a goal. The own-property check turns it into undefined.
  const goal = Object.hasOwn(GOALS, name) ? GOALS[name] : undefined;
  if (!goal)
    return (
      <Unavailable
        title="We couldn’t find this goal"
        description="The link that led here may be out of date."
        onPress={onClose}
      />
    );

  // Text, label and button size change only for a small height, while the gaps and the pictogram's
  // overlap with the header change only for a large one. A height that is neither gets the bigger
  // text with the tighter spacing.
  const isSmall = mediaHeight === 'small';
  const Heading = isSmall ? Text.HeadingRegular : Text.HeadingXLarge;
  const Step = isSmall ? Text.ParagraphRegular : Text.ParagraphLarge;
  const style = {
    ...MEDIUM,
    backgroundColor: color('qz-color-fill-accent'),
    color: color('qz-color-text-default'),
    borderRadius: 12,
    overflow: 'hidden',
  } as const;
  const press = () => {
    // The caller's action wins over the goal's own. With neither, the press ends here: no event is
    // tracked and the intro stays open.
    const action = onButtonPress ?? goal.intro.buttonOnPress;
    if (!action) return;
    trackEvent('Goals Goal Screen Button Press', { goalName: name });
    // The close request goes first; in the other order, onClose could act on a screen that the
    // action has just opened.
    onClose();
    action();
  };

  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <ScrollBoxIfNeeded flexGrow={1}>
        <Box height={172} justifyContent="space-between" backgroundColor={goal.color}>
          <HomeScreenPseudoHeader
            headerRight={
              <CloseButton_Deprecated color="qz-color-icon-alwaysLight" onPress={onClose} />
            }
          />
          <GoalIntroSkyline />
        </Box>
        <Box ph={4} pb={4} gap={mediaHeight === 'large' ? 3 : 2.5}>
          <Box
            mt={mediaHeight === 'large' ? -4.5 : -8}
            p={0.5}
            alignSelf="flex-start"
            borderRadius="qz-dimension-border-radius-round"
            backgroundColor="qz-color-surface-default"
          >
            <Pictogram name={goal.image} size={64} hasContainer />
          </Box>
          <Heading accessibilityRole="header">
            {isSmall ? goal.label.replaceAll('\n', ' ') : goal.label}
          </Heading>
          {goal.intro.steps.map((step, index) => (
            <Row key={step} gap={1} alignItems="baseline">
              <Box width={24}>
                <Text.HeadingSmall>{index + 1}</Text.HeadingSmall>
              </Box>
              <Step flex={1}>{htmlToComponent(step, { style })}</Step>
            </Row>
          ))}
          <Button
            width="auto"
            alignSelf="flex-start"
            size={isSmall ? 'medium' : 'large'}
            label={goal.intro.buttonLabel}
            onPress={press}
          />
        </Box>
      </ScrollBoxIfNeeded>
      {proofs && <SocialProof proofs={proofs} />}
    </Box>
  );
}
