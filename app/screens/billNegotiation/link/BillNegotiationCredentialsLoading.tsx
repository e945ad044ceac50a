/*
 * Fills the wait during sign-in with the provider's logo, rotating status lines, a moving bar and
 * a tip card. Its one query supplies the logo, and the rest is fixed content. The status lines
 * follow a timer and do not reflect real progress.
 */
import { Box, Card, CardMedia, ScreenLoader, ScreenTitle, ServiceLogo } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { AnimatedProgressBar } from './AnimatedProgressBar';
import { BnLoadingDocument } from './BNLoading.generated';
import { CopyCycle } from './CopyCycle';

const PLEASE_WAIT = 'This might take a few minutes, please wait...';
/**
 * Shown in this order and then from the start again. At five seconds a line, the five entries take
 * about 25 seconds per round.
 */
const COPY = [
  PLEASE_WAIT,
  'Verifying your login details...',
  PLEASE_WAIT,
  'Still working on connecting...',
  'Getting your bill details...',
];

/**
 * Only asks the user to wait. The previous screen stays open behind this one, checks the sign-in,
 * and then opens the next screen.
 */
export function BillNegotiationCredentialsLoading({ serviceId }: { serviceId: string }) {
  const [{ data }] = useQuery({
    query: BnLoadingDocument,
    variables: { serviceId },
    isEssential: true,
  });
  if (!data) return <ScreenLoader loading />;
  // The logo appears only if the ID resolved to a service. Otherwise the title and the other
  // content are shown without it.
  return (
    <Box flex={1} p={3} gap={3} justifyContent="space-between">
      <Box alignItems="center" gap={3}>
        {data.service?.__typename === 'Service' && <ServiceLogo service={data.service} size={80} />}
        <ScreenTitle align="center" title="We’re connecting to your bill provider" />
      </Box>
      <Box alignItems="center" gap={2}>
        <CopyCycle copyArray={COPY} />
        <Box width="30%">
          <AnimatedProgressBar />
        </Box>
      </Box>
      <Card
        variant="secondary"
        media={
          <CardMedia
            variant="primary"
            mediaType="pictoRight"
            pictogram="negotiation"
            accessibilityLabel="Bill Negotiation Credentials Loading"
            headline="Did you know?"
            description="People can save up to $140 per year when having their bills negotiated by Velmor Money."
          />
        }
      />
    </Box>
  );
}
