/*
 * Shows that a cancellation was submitted, together with a card that promotes one other feature of
 * the app. The outer component looks up texts, pictures and the follow-up action by variant and
 * wires the two buttons; the inner one only lays out what it is given. The main button tracks the
 * press, closes the modal and then opens the feature, whereas "Done" just closes.
 */
import type { ReactNode } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import {
  AdaptiveMedia,
  Box,
  Button,
  Card,
  CardFooter,
  CardText,
  ScrollBoxWithFooter_Deprecated,
  Text,
} from '~/component-library';
import { educationPictures } from '~/images/cancel-subscription/educationPictures';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useBusy } from '~/utilities/react/useBusy';
import { SparkleCheck } from '../pictures/pictograms';
import { EDUCATION, type EducationVariant } from './EDUCATION';

/**
 * The variant must be a key of EDUCATION, which the success screen checks before it renders this
 * component.
 */
interface Props {
  variant: EducationVariant;
  /** The savings per month, as a text. */
  savingsAmount: string | undefined;
}

/**
 * Shared by the visible line and its accessibility label, so the two always state the same time.
 */
const ETA = 'ETA 2-7 days';

/**
 * Has no variant and no navigation, so the layout does not depend on which feature is promoted.
 */
interface UIProps extends Pick<Props, 'savingsAmount'> {
  heading: string;
  description: string;
  buttonLabel: string;
  imageLight: ReactNode;
  imageDark: ReactNode;
  /**
   * The result is ignored by the layout, so the handler may return a promise.
   */
  onPrimaryButtonPress: () => unknown;
  onDonePress: () => unknown;
}

function CancelSubscriptionSuccessEducationUI({
  savingsAmount,
  heading,
  description,
  buttonLabel,
  imageLight,
  imageDark,
  onPrimaryButtonPress,
  onDonePress,
}: UIProps) {
  // With a saving of "$10" the line reads "Saving $10/mo* | ETA 2-7 days", while screen readers
  // get "Saving $10 per month, ETA 2-7 days". Without an amount, both are just the ETA.
  return (
    <ScrollBoxWithFooter_Deprecated
      disablePadding
      footer={
        <Box width="100%" gap={1} ph={3} pt={2} bt={1} borderColor="qz-color-border-default">
          <Button width="full-width" variant="secondary" label="Done" onPress={onDonePress} />
          <Text.CaptionRegular align="center" color="qz-color-text-subtle">
            *Total savings from a successful cancelation
          </Text.CaptionRegular>
        </Box>
      }
    >
      <Box ph={3} pb={3} gap={1} alignItems="center">
        <SparkleCheck width={80} height={80} />
        <Text.HeadingSmall align="center" accessibilityRole="header">
          Cancellation submitted
        </Text.HeadingSmall>
        <Text.ParagraphLarge
          align="center"
          color="qz-color-text-subtle"
          accessibilityLabel={savingsAmount ? `Saving ${savingsAmount} per month, ${ETA}` : ETA}
        >
          {savingsAmount ? `Saving ${savingsAmount}/mo* | ${ETA}` : ETA}
        </Text.ParagraphLarge>
      </Box>
      <Card
        mh={2}
        mb={3}
        media={
          <AdaptiveMedia
            accessibilityLabel={`Illustration: ${heading}`}
            width="100%"
            style={{ aspectRatio: 16 / 9 }}
            static={{ light: imageLight, dark: imageDark }}
          />
        }
        text={<CardText headline={heading} description={description} />}
        footer={
          <CardFooter
            footerType="singleButton"
            button={<Button label={buttonLabel} onPress={onPrimaryButtonPress} />}
          />
        }
      />
    </ScrollBoxWithFooter_Deprecated>
  );
}

export function CancelSubscriptionSuccessEducation({ variant, savingsAmount }: Props) {
  const closeModal = useCloseModal();
  // Takes the action out so that only heading, description and buttonLabel are spread into the
  // layout as props.
  const { open, ...words } = EDUCATION[variant];
  const [, once] = useBusy();

  // The order matters: the event is sent before the screen goes away, and the target opens only
  // after the modal has closed. If closing rejects, open is not called.
  async function follow() {
    trackEvent('Cancellation Success Education Pressed', { variant });
    await closeModal();
    await open();
  }

  // The pictures for the variant supply imageLight and imageDark.
  return (
    <CancelSubscriptionSuccessEducationUI
      {...words}
      {...educationPictures[variant]}
      savingsAmount={savingsAmount}
      onPrimaryButtonPress={() => once(follow)}
      onDonePress={closeModal}
    />
  );
}
