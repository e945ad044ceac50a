/*
 * Shows the savings options a user can start during onboarding as a list of clickable cards. A
 * query supplies the viewer, from which the screen works out which options to leave out, while
 * getOptions supplies the cards and what a press does. The caller's onComplete is handed to the
 * pressed option instead of being called here, so the option decides when, or if, it runs.
 */
import {
  Box,
  CardClickable,
  Icon,
  Pictogram,
  Row,
  ScreenLoader,
  ScreenTitle,
  ScrollBoxIfNeeded,
  Text,
} from '~/component-library';
import { hasGoal } from '~/components/onboarding/hasGoal';
import { useQuery } from '~/graphql/useQuery';
import type { Route } from '~/navigation/helpers/Route';
import { DynamicExtendedOnboardingLiteDocument } from './DynamicExtendedOnboardingScreen.generated';
import { getOptions } from './getOptions';

interface Props {
  conversionScreen: Route;
  onComplete: () => void;
}

export function DynamicExtendedOnboardingScreen({ conversionScreen, onComplete }: Props) {
  const [{ data }] = useQuery({ query: DynamicExtendedOnboardingLiteDocument, isEssential: true });
  if (!data) return <ScreenLoader loading />;
  const isLite =
    data.viewer?.dynamicExtendedOnboardingLite.slug === 'dynamic-extended-onboarding-lite_on';
  // Keys must match the option keys in getOptions. The string index type lets a misspelled key
  // compile and hide nothing, and an option not listed here gives undefined and stays. With the
  // lite slug on and a goal present, reviewSubscriptions and budget remain.
  const isLeftOut: Record<string, boolean | undefined> = {
    billNegotiation: isLite,
    goals: hasGoal(data.viewer),
  };
  const options = getOptions(conversionScreen).filter(({ key }) => !isLeftOut[key]);
  return (
    <ScrollBoxIfNeeded>
      <Box ph={3} pb={6} gap={2}>
        <ScreenTitle
          mb={1}
          title="Ready to start saving right away? "
          description="Tackle one of these savings opportunities."
        />
        {options.map(({ key, label, pictogram: Picture, accessibilityLabel, onPress }) => (
          <CardClickable
            key={key}
            variant="secondary"
            accessibilityLabel={label}
            onPress={() => onPress(onComplete)}
          >
            <Row p={2} gap={2} alignItems="center">
              <Pictogram
                isCustomPicto={<Picture />}
                size={56}
                accessibilityLabel={accessibilityLabel}
              />
              <Text.LabelRegular flex={1} weight="demibold">
                {label}
              </Text.LabelRegular>
              <Icon name="chevronRight" />
            </Row>
          </CardClickable>
        ))}
      </Box>
    </ScrollBoxIfNeeded>
  );
}
