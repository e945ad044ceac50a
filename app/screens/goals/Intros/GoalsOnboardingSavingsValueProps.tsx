/*
 * Presents what the savings account offers before the user continues. It first loads the viewer's
 * bonus cohort, because the legal text in the footer depends on it, and shows a page loader
 * meanwhile. The body pairs an animation with a card of line items, and the header title gets the
 * current step during onboarding and null otherwise.
 */
import {
  Box,
  Card,
  ContentRow,
  LinkInline,
  Text,
  useMediaQueries,
  type IconName,
} from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { URLS } from '~/config/URLS';
import { useQuery } from '~/graphql/useQuery';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { getSavingsCreationHeaderTitle } from '../getSavingsCreationHeaderTitle';
import { BONUSES_COHORT } from '../BONUSES_COHORT';
import { ValuePropsAnimation } from '../pictures/animations';
import { isOnboarding } from '../SavingsOnboarding/setupState';
import type { StepProps } from '../SavingsOnboarding/steps/StepProps';
import { GoalValuePropsDocument } from './GoalValueProps.generated';

/**
 * Each row uses its icon name as the React key, so an icon may appear only once.
 */
const LINE_ITEMS: { iconName: IconName; labelText: string }[] = [
  { iconName: 'accountBalance', labelText: 'Secure savings with an FDIC insured partner bank' },
  { iconName: 'protect', labelText: 'Balance monitoring to prevent overdrafts' },
  { iconName: 'pause', labelText: 'Pause or withdraw any time' },
];

/**
 * Each url is a key of URLS and not an address; the constant assertion keeps it literal so that it
 * can index that table. Each lead ends with a space, since the linked name follows directly.
 */
const TERMS = {
  bonuses: {
    lead: 'Bonus eligibility is subject to meeting all offer terms. See ',
    name: 'offer terms',
    url: 'TERMS_OF_SERVICE_FINANCIAL_GOALS_BONUSES',
  },
  plain: {
    lead: 'Please see our ',
    name: 'terms of service',
    url: 'TERMS_OF_SERVICE_SAVINGS_PLANS',
  },
} as const;

/**
 * Each row but the last gets a border: of three rows, indexes 0 and 1 have one and index 2 does
 * not. The animation is given a minimum of an eighth of the screen height, such as 100 for a
 * height of 800.
 */
function ValuePropsBody({ lineItems }: { lineItems: typeof LINE_ITEMS }) {
  const { screenHeight } = useMediaQueries();
  return (
    <Box flexGrow={1} justifyContent="space-between" gap={2}>
      <ValuePropsAnimation flexGrow={1} minHeight={Math.round(screenHeight / 8)} />
      <Card variant="secondary">
        {lineItems.map(({ iconName, labelText }, index) => (
          <ContentRow
            key={iconName}
            icon={iconName}
            label={{ text: labelText, numberOfLines: 2 }}
            border={index < lineItems.length - 1}
          />
        ))}
      </Card>
    </Box>
  );
}

export function GoalsOnboardingSavingsValueProps({
  currentState,
  onContinue,
  ...controls
}: StepProps & { onContinue: () => void }) {
  const [{ data }] = useQuery({ query: GoalValuePropsDocument, isEssential: true });
  if (!data) return <PageLoader />;
  // A viewer without a cohort, or no viewer at all, gives undefined in the comparison and so gets
  // the plain terms.
  const terms =
    data.viewer?.financialGoalsBonusesCohort?.slug === BONUSES_COHORT ? TERMS.bonuses : TERMS.plain;

  return (
    <PrimaryLayout
      {...controls}
      headerTitle={getSavingsCreationHeaderTitle(
        'Goals',
        isOnboarding(currentState) ? currentState.step : null,
      )}
      title="We’ll move money into a secured savings account"
      marginContentTop={2}
      footer={
        <>
          <LinkInline
            textType="CaptionRegular"
            color="qz-color-text-subtle"
            accessibilityRole="link"
            onPress={() => void openExternalLink(URLS[terms.url])}
          >
            {`Velmor Money will move your funds into a secured account with an FDIC insured banking partner. ${terms.lead}`}
            <Text.WithLinkInline>{terms.name}</Text.WithLinkInline>
            {' for more details.'}
          </LinkInline>
          <FooterButton label="Continue" onPress={onContinue} />
        </>
      }
    >
      <ValuePropsBody lineItems={LINE_ITEMS} />
    </PrimaryLayout>
  );
}
