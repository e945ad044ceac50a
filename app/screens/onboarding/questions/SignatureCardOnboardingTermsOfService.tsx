/*
 * Shows the terms and privacy links and activates the product when the user agrees. A query for
 * the user's declined data sharing types runs first, because its result decides whether the text
 * also mentions opting in to data sharing. The parent's continue callback runs after the
 * activation has succeeded, and a failure leaves the user here.
 */
import {
  FooterLinkInlineGroup,
  ScreenLoader,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
} from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { URLS } from '~/config/URLS';
import { useAppName } from '~/config/useAppName';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useQuery } from '~/graphql/useQuery';
import { activateProduct } from '~/mutations/onboarding/activateProduct';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { SignatureCardOnboardingTermsOfServiceDocument } from './SignatureCardOnboardingTermsOfService.generated';

const link = (label: string, url: string) => ({
  label,
  accessibilityRole: 'link' as const,
  onPress: () => void openExternalLink(url),
});

export function SignatureCardOnboardingTermsOfService({ onContinue }: { onContinue: () => void }) {
  const name = useAppName();
  const [isBusy, run] = useBusy();
  const [{ data, fetching }] = useQuery({
    query: SignatureCardOnboardingTermsOfServiceDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  // Covers the first load alone: a refetch with data present keeps the page visible. A query that
  // ends without data also passes this check, so the code below has to cope with missing data.
  if (fetching && !data) return <ScreenLoader loading />;

  async function agree() {
    try {
      await activateProduct({ productName: 'velmor_money' });
      // Must stay after the await, so that a rejected activation jumps to the catch block and the
      // next step doesn't open.
      onContinue();
    } catch (error) {
      logger.warn('Could not activate velmor_money product', { error });
      handleMutationError(error);
    }
  }

  // Missing data counts as declined, which selects the longer text with the opt-in wording. A list
  // containing 'velmor_signature_card' gives true, an empty list gives false, and no viewer gives
  // true, because `??` replaces null and undefined but leaves false alone.
  const hasDeclined =
    data?.viewer?.declinedDataSharingTypes.includes('velmor_signature_card') ?? true;
  const opening = `By signing up for ${name}, you agree to the ${name} Terms Of Service`;
  return (
    <ScrollBoxWithFooter_Deprecated
      footer={
        <>
          <FooterLinkInlineGroup
            mt={2}
            alignment="center"
            inlineLinks={[
              link('Terms of Service', URLS.TERMS_OF_SERVICE),
              link('Privacy Policy', URLS.PRIVACY),
            ]}
          />
          <OnboardingFooterButton
            label="Agree and Continue"
            isLoading={isBusy}
            onPress={() => void run(agree)}
          />
        </>
      }
    >
      <ScreenTitle
        ph={3}
        variant="primary"
        title={`Please review the ${name} Terms of Use and Privacy Policy`}
        description={
          hasDeclined
            ? `${opening}, Privacy Policy, and opt-in to ${name} sharing your data in accordance with said Privacy Policy.`
            : `${opening} and Privacy Policy.`
        }
      />
    </ScrollBoxWithFooter_Deprecated>
  );
}
