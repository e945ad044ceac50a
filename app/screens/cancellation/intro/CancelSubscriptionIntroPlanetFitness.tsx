/*
 * Introduces cancellation by letter with a picture, three numbered steps and a footer button that
 * opens the form. The button passes `params` on unchanged, so the form starts from the same input
 * as this screen. Below the steps, `CancelYourselfActions` gets the target and the navigation
 * functions, so that the user can still choose to cancel without the letter.
 */
import {
  Box,
  Button,
  Row,
  ScreenLoader,
  ScreenTitle,
  Text,
  type ColorName,
} from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';
import { makeCancellationSubscriptionName } from '~/models/cancellation/names';
import { getCancellationSubtitle } from '~/models/cancellation/savings';
import type {
  FlowParams,
  NavigationTo,
} from '~/navigation/helpers/cancellation/cancellationParams';
import { NumberedCircle } from '../NumberedCircle';
import { GymScene } from '../pictures/pictograms';
import { useCancellationTarget } from '../useCancellationTarget';
import { CancelYourselfActions } from '../yourself/CancelYourselfActions';

interface Props extends NavigationTo<'Form' | 'SelfOnlineInstructions'> {
  params: FlowParams;
  planetFitnessColor: ColorName;
}

/**
 * The order matters, because the number in each circle comes from the position: index 0 shows 1.
 * Each text is also the React key, so no two may be equal.
 */
const STEPS = [
  'Tell us your address and your home club.',
  'We write the cancellation letter that the club asks for, and mail it for you.',
  'The club emails you to confirm. If it doesn’t, we call them.',
];

export function CancelSubscriptionIntroPlanetFitness({ params, planetFitnessColor, ...go }: Props) {
  const target = useCancellationTarget(params);
  // The title and the description are built from the target, so only the loader can be shown
  // before it exists.
  if (!target) return <ScreenLoader loading />;
  return (
    <PageWithFooter
      color="qz-color-surface-subtle"
      footer={
        <Button
          width="full-width"
          label="Send the letter for me"
          onPress={() => go.navigateToCancelSubscriptionForm(params)}
        />
      }
    >
      <Box backgroundColor={planetFitnessColor} style={{ aspectRatio: 375 / 214 }}>
        <GymScene />
      </Box>
      <ScreenTitle
        p={3}
        title={`Cancel ${makeCancellationSubscriptionName(target)} by letter`}
        description={getCancellationSubtitle(target.subscription)}
      />
      <Box ph={3} pb={3} gap={2}>
        {STEPS.map((step, index) => (
          <Row key={step} gap={2} alignItems="flex-start">
            <NumberedCircle number={index + 1} />
            <Text.ParagraphLarge flex={1}>{step}</Text.ParagraphLarge>
          </Row>
        ))}
      </Box>
      <Box pb={3}>
        <CancelYourselfActions {...target} {...go} />
      </Box>
    </PageWithFooter>
  );
}
