import { useRef } from 'react';
import type { HostInstance } from 'react-native';
import { IconContained, Pressable, Row, ServiceLogo } from '~/component-library';
import { getCategoryIcon } from '~/components/categories/getCategoryIcon';
import { getSubAndCategory, type IconCategory, type IconSubscription } from './getSubAndCategory';
import { SwipeEducationTooltip } from './SwipeEducationTooltip';
import type { TooltipExpProps } from './TooltipExpProps';

export const TransactionRowIconLogoMetricsConfig = {
  defaults: ['showServiceLogo'],
  showServiceLogo: true,
} as const;

interface Props {
  showServiceLogo?: boolean | undefined;
  subscription?: IconSubscription;
  category?: IconCategory;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  handleIconPress?: (() => void) | undefined;
  tooltipExpProps?: TooltipExpProps | undefined;
}

const SIZE = 36;

/** The merchant's logo if the transaction is recurring, otherwise the icon of its category. */
export function TransactionRowIconLogo({
  showServiceLogo = TransactionRowIconLogoMetricsConfig.showServiceLogo,
  accessibilityLabel = 'Category',
  accessibilityHint = 'Updates the category',
  handleIconPress,
  tooltipExpProps,
  ...sources
}: Props) {
  const anchorRef = useRef<HostInstance>(null);
  const { subscription, category } = getSubAndCategory(sources.subscription, sources.category);

  const picture =
    showServiceLogo && subscription ? (
      <ServiceLogo subscription={subscription} size={SIZE} isPayroll={subscription.isIncome} />
    ) : (
      <IconContained
        {...getCategoryIcon(category?.iconKey ?? 'other', category?.colors.base)}
        size={SIZE}
      />
    );

  const shown = handleIconPress ? (
    <Pressable
      // Makes the pressable area larger than the visible icon.
      p={1}
      m={-1}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      accessibilityValue={{ text: category?.iconKey?.replaceAll('_', ' ') ?? '' }}
      testID="transaction_category"
      onPress={handleIconPress}
    >
      {picture}
    </Pressable>
  ) : (
    picture
  );
  // Only the tutorial needs a surrounding view. All other rows do without, because each additional
  // view slows down a long list.
  if (!tooltipExpProps) return shown;

  return (
    // The tutorial measures this view, so React Native must not remove it to optimize the layout.
    <Row ref={anchorRef} collapsable={false}>
      {shown}
      {tooltipExpProps.tooltipStep === 'showCategoryTap' && (
        <SwipeEducationTooltip
          text={tooltipExpProps.tooltipText}
          dismissableText={tooltipExpProps.dismissableText}
          onDismiss={tooltipExpProps.onDismissTooltip}
          anchorRef={anchorRef}
          step={tooltipExpProps.tooltipStep}
        />
      )}
    </Row>
  );
}
