/*
 * Supplies the shared pieces from which the layouts of the linking step are built: prop types,
 * texts and small presentational components. A body receives the grouped account data plus
 * onConnectAccount, while a footer receives flags and two handlers. The components hold no state
 * and load no data, so the choice between ContinueButtons and ConnectButton lies with the layout
 * that renders them.
 */
import type { ReactNode } from 'react';
import {
  Box,
  Chip,
  Icon,
  Row,
  ScreenTitle,
  Text,
  useMediaQueries,
  type IconName,
} from '~/component-library';
import type { ConnectAccountOptions } from '~/components/linking/ConnectAccountOptions';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import type { GroupedAccounts } from '../useGroupedAccounts';

export interface ConnectOptions extends Pick<
  ConnectAccountOptions,
  'institution' | 'autoFocusSearchInput'
> {
  /** Called when the bank's window has closed or could not open. */
  onEnd?: () => void;
}

/** Texts that replace the default heading and description above the account types. */
export interface Headings {
  /**
   * The explicit undefined lets a caller pass on a value that may be missing, even under
   * exactOptionalPropertyTypes.
   */
  headerTitle?: string | undefined;
  headerDescription?: string | undefined;
}

export interface BodyProps extends GroupedAccounts, Headings {
  onConnectAccount: (options?: ConnectOptions) => void;
}

export interface FooterProps {
  hasAccountsLinked: boolean;
  hasCheckingAccounts: boolean;
  isLoading: boolean;
  onPress: () => void;
  onPressAddMore: () => void;
}

export const DETECT = 'We’ll detect your subscriptions and help you save money.';
export const UNLOCK =
  'Unlock better insights and optimized savings opportunities by linking more accounts.';

/**
 * Falls back to short_name if the trimmed name is empty: a name of two spaces with the short name
 * "North" gives "North". If both are missing, the result is an empty string. The name must not be
 * null, because trim would throw.
 */
export const displayName = ({ name, short_name }: { name: string; short_name?: string | null }) =>
  name.trim() || (short_name ?? '');

/**
 * Adds an s unless the count is exactly 1, so 0 gives "0 accounts" and 1 gives "1 account". The
 * noun must therefore form its plural with a plain s.
 */
export const countAccounts = (count: number, noun = 'account') =>
  `${count} ${noun}${count === 1 ? '' : 's'}`;

/**
 * This is a hook, so components must call it unconditionally while they render.
 */
export const useTopMargin = () => (useMediaQueries().mediaHeight === 'large' ? 14 : 10);

export const Title = (props: { title: string; description: string }) => (
  <ScreenTitle mh={3} mb={3} mt={useTopMargin()} {...props} />
);

export const SecurityChip = ({
  label = 'Bank-level security',
  icon = 'userShield',
}: {
  label?: string;
  icon?: IconName;
}) => (
  <Chip mh={3} mv={2} alignSelf="flex-start" variant="secondary" iconLeft={icon} label={label} />
);

export const Linked = () => (
  <Icon name="checkCircle" size={24} color="qz-color-icon-semantic-success" />
);

export const Dot = () => (
  <Box
    width={8}
    height={8}
    style={{ borderRadius: 4 }}
    backgroundColor="qz-color-fill-semantic-success"
  />
);

interface LineProps {
  mark: ReactNode;
  name: string;
  value: string;
  isRuled?: boolean;
}

/**
 * The name takes the free width and is cut to one line, so a long bank name does not push the
 * value off the row.
 */
export const AccountLine = ({ mark, name, value, isRuled = false }: LineProps) => (
  <Row
    ph={2}
    pv={1.5}
    gap={1.5}
    alignItems="center"
    bt={isRuled ? 1 : 0}
    borderColor="qz-color-border-default"
  >
    {mark}
    <Text.CaptionRegular flex={1} weight="medium" color="qz-color-text-subtle" numberOfLines={1}>
      {name}
    </Text.CaptionRegular>
    <Text.CaptionRegular color="qz-color-text-subtle" numberOfLines={1}>
      {value}
    </Text.CaptionRegular>
  </Row>
);

export const FooterBox = ({ isRuled, children }: { isRuled: boolean; children: ReactNode }) => (
  <Box
    pb={useMediaQueries().isSmallScreen ? 3 : 6}
    bt={isRuled ? 1 : 0}
    borderColor="qz-color-border-default"
    backgroundColor="qz-color-surface-default"
  >
    {children}
  </Box>
);

/**
 * The buttons to continue or to link more accounts. Render them only if a checking account is
 * linked, because onboarding requires one.
 */
export const ContinueButtons = ({
  addLabel = 'Add more accounts',
  isLoading,
  onPress,
  onPressAddMore,
}: FooterProps & { addLabel?: string }) => (
  <>
    <OnboardingFooterButton variant="secondary" label={addLabel} onPress={onPressAddMore} />
    <OnboardingFooterButton
      mt={-1.5}
      background="transparent"
      label="Continue"
      isLoading={isLoading}
      onPress={onPress}
    />
  </>
);

/**
 * Pressing it runs onPressAddMore, not onPress, so a footer with just this button offers no way to
 * continue.
 */
export const ConnectButton = ({
  label,
  isLoading,
  onPressAddMore,
}: FooterProps & { label: string }) => (
  <OnboardingFooterButton label={label} isLoading={isLoading} onPress={onPressAddMore} />
);
