/*
 * Renders a fixed page that presents the benefits of relinking bank accounts above a footer
 * button. It keeps no state and loads nothing; its one action is onRelinkAccountsPress, so the
 * parent decides what comes next.
 */
import {
  Box,
  Card,
  CardSectionHeader,
  ContentRow,
  LogoMark,
  ScrollBoxWithFooter_Deprecated,
  Text,
} from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';

/**
 * The page, its footer and the button share this color, so that they look like one surface.
 */
const PAGE = 'qz-color-surface-subtle';

/**
 * With as const, each icon keeps its literal type instead of widening to string. The second text
 * of an entry is also its React key and must be unique.
 */
const FEATURES = [
  ['accountBalance', 'Track your spending', 'See trends in how you spend your money.'],
  ['dataSaver', 'Create a budget', 'Create a custom budget to account for all your expenses.'],
  [
    'wand',
    'Cancel unwanted subscriptions',
    'We’ll help you cancel subscriptions and lower your bills.',
  ],
] as const;

export const LegacyCvTakeControlScreen = (props: { onRelinkAccountsPress: () => void }) => (
  <ScrollBoxWithFooter_Deprecated
    color={PAGE}
    footerColor={PAGE}
    footer={
      <OnboardingFooterButton
        label="Relink Account(s)"
        background={PAGE}
        onPress={props.onRelinkAccountsPress}
      />
    }
  >
    <Box ph={3} pv={2} gap={2}>
      <LogoMark size={56} />
      <Text.HeadingRegular accessibilityRole="header">
        Take Control of Your Finances
      </Text.HeadingRegular>
      <Text.ParagraphLarge size={18} color="qz-color-text-subtle">
        Get the most out of Velmor Money’s powerful features by relinking your bank accounts.
      </Text.ParagraphLarge>
      <Card sectionHeader={<CardSectionHeader label="You'll Be Able To:" />}>
        {FEATURES.map(([icon, label, description]) => (
          <ContentRow
            key={label}
            icon={icon}
            label={{ text: label, numberOfLines: 2 }}
            description={{ text: description, numberOfLines: 3 }}
          />
        ))}
      </Card>
    </Box>
  </ScrollBoxWithFooter_Deprecated>
);
