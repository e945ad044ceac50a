/*
 * Greets a returning user by first name, shows the email of the account and offers two ways on:
 * continue, or log out to sign up with another email. The content waits for the viewer query. The
 * second way leaves a flag for the time after the logout, which is taken back if the user cancels.
 */
import { useEffect } from 'react';
import Svg, { Path } from 'react-native-svg';
import {
  Box,
  Card,
  Link,
  Row,
  ScreenLoader,
  ScrollBoxWithFooter_Deprecated,
  Text,
  useTheme,
} from '~/component-library';
import { setSignUpAfterLogout } from '~/components/authentication/signUpAfterLogout';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { useQuery } from '~/graphql/useQuery';
import { useLogout } from '~/sso/useLogout';
import { markDismissible } from '~/state/dismissibles/markDismissible';
import { Stars } from '../Stars';
import { OnboardingWelcomeBackDocument } from './OnboardingWelcomeBackScreen.generated';

/**
 * `author` is also the React key, so it must be unique. A `tilt` of 0 marks the review in the
 * middle.
 */
const REVIEWS = [
  { text: '“Best app I’ve ever used.”', author: 'Mirela D.', tilt: -12 },
  { text: '“Saved me over $200 in the first week alone!”', author: 'Colette V.', tilt: 0 },
  { text: '“Totally got me out of debt.”', author: 'Ines P.', tilt: 12 },
];

/**
 * Tilted reviews are decoration: they are faded, set lower and hidden from screen readers, so that
 * only the upright one is read.
 */
const Review = ({ text, author, tilt }: (typeof REVIEWS)[number]) => (
  <Box
    width={225}
    flexShrink={0}
    mt={tilt ? 3 : 0}
    aria-hidden={tilt !== 0}
    style={{ opacity: tilt ? 0.6 : 1, transform: [{ rotate: `${tilt}deg` }] }}
  >
    <Card variant="secondary">
      <Box p={2} gap={1}>
        <Text.ParagraphRegular>{text}</Text.ParagraphRegular>
        <Row alignItems="center">
          <Text.LabelSmall color="qz-color-text-subtle">{author}</Text.LabelSmall>
          <Stars rating={5} />
        </Row>
      </Box>
    </Card>
  </Box>
);

/**
 * The cards do not shrink, so three of 225 need at least 675. On a narrower screen the row stays
 * centred and cuts off the outer two.
 */
const Reviews = () => (
  <Row mt={5} pb={5} gap={3} overflow="hidden" alignItems="flex-start" justifyContent="center">
    {REVIEWS.map((review) => (
      <Review key={review.author} {...review} />
    ))}
  </Row>
);

/**
 * Without `preserveAspectRatio="none"` the drawing would keep its proportions and leave gaps at
 * the sides of a wide screen.
 */
const Hills = () => (
  <Svg width="100%" height={56} viewBox="0 0 360 56" preserveAspectRatio="none" aria-hidden>
    <Path d="M0 56V34Q70 0 150 30T360 12V56Z" fill={useTheme().color('qz-color-fill-accent')} />
  </Svg>
);

export function OnboardingWelcomeBackScreen({ onContinue }: { onContinue: () => void }) {
  const [{ data }] = useQuery({ query: OnboardingWelcomeBackDocument, isEssential: true });
  // Cancelling must clear the flag that `signUpAnew` sets, or it would stay set for a user who is
  // still logged in.
  const { onPressLogout } = useLogout({ onCancel: () => setSignUpAfterLogout(false) });
  // Runs once per mount, even while the loader is showing.
  useEffect(() => {
    markDismissible({
      stepName: 'onboarding_returning_user_welcome_back_viewed',
      outcome: 'completed',
    });
  }, []);
  if (!data?.viewer) return <ScreenLoader loading />;

  // Trimming matters: a leading space would make the first part empty. An empty name still splits
  // into one empty string, which selects the greeting without a name.
  const [firstName] = data.viewer.name.trim().split(/\s+/);
  const signUpAnew = () => {
    // Set before the logout starts, so that the flag is already there when the logout takes
    // effect.
    setSignUpAfterLogout(true);
    onPressLogout();
  };
  return (
    <ScrollBoxWithFooter_Deprecated
      disableShadow
      footer={
        <>
          <Hills />
          <OnboardingFooterButton
            label="Continue"
            onPress={onContinue}
            link={
              <Link
                mt={3}
                alignSelf="center"
                label="Sign up with another email"
                onPress={signUpAnew}
              />
            }
          />
        </>
      }
    >
      <Box ph={3} gap={2}>
        <Text.HeadingXLarge accessibilityRole="header">
          {firstName ? `Welcome Back, ${firstName}!` : 'Welcome Back!'}
        </Text.HeadingXLarge>
        <Text.ParagraphLarge color="qz-color-text-subtle">
          You’re just a few steps away from seeing your full financial picture. Let’s pick up where
          you left off — with
          <Text.ParagraphLarge weight="medium" color="qz-color-text-default">
            {` ${data.viewer.email} `}
          </Text.ParagraphLarge>
        </Text.ParagraphLarge>
      </Box>
      <Reviews />
    </ScrollBoxWithFooter_Deprecated>
  );
}
