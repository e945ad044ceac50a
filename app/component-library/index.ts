// The public exports of the design system. Keep this file free of side effects, so that the bundler
// can remove unused components.

export { CVColor } from './resolvers/CVColor';
export { convertToRgba } from './resolvers/convertToRgba';
export { getContrastRatio } from './resolvers/getContrastRatio';
export { getIsDark } from './resolvers/getIsDark';
export { meetsContrastRatio } from './resolvers/meetsContrastRatio';
export { renderColor } from './resolvers/renderColor';

export { colorPalette } from './tokens/colorPalette';
export { colorsDark } from './tokens/colorsDark';
export { colorsLight } from './tokens/colorsLight';
export { colorsMeta } from './tokens/colorsMeta';
export { colorsOpacityDark } from './tokens/colorsOpacityDark';
export { colorsOpacityLight } from './tokens/colorsOpacityLight';
export { colorsOpacityMeta } from './tokens/colorsOpacityMeta';
export { colorsStatusBarDark } from './tokens/colorsStatusBarDark';
export { colorsStatusBarLight } from './tokens/colorsStatusBarLight';
export { colorsStatusBarMeta } from './tokens/colorsStatusBarMeta';
export { dimensionsDefault } from './tokens/dimensionsDefault';
export { dimensionsMeta } from './tokens/dimensionsMeta';
export { motionDefault } from './tokens/motionDefault';
export { motionMeta } from './tokens/motionMeta';
export { typographyDefault } from './tokens/typographyDefault';
export { typographyMeta } from './tokens/typographyMeta';
export type { AnyColor, ColorName, ColorToken, PaletteName, RawColor } from './tokens/ColorName';
export type {
  DurationToken,
  EasingToken,
  OpacityName,
  RadiusName,
  StatusBarToken,
} from './tokens/TokenName';

export { getCurrentTheme } from './theme/getCurrentTheme';
export { getDefaultTheme } from './theme/getDefaultTheme';
export { getTheme } from './theme/getTheme';
export { isThemeValid } from './theme/isThemeValid';
export { ThemedStyleSheet } from './theme/ThemedStyleSheet';
export { ThemeProvider } from './theme/ThemeProvider';
export { UnconfiguredTheme } from './theme/UnconfiguredTheme';
export { useTheme } from './theme/useTheme';
export type {
  BaseUnitStrategy,
  ColorFamily,
  ColorScheme,
  EasingCurve,
  Theme,
  ThemeConfig,
} from './theme/Theme';

export {
  baseToPxUnits,
  baseUnit,
  pxToBaseUnits,
  useBaseToPxUnits,
  usePxToBaseUnits,
} from './styling/baseUnits';
export { BaseUnitStrategyProvider } from './styling/BaseUnitStrategyProvider';
export { borderRadiusToStyle } from './styling/borderRadius';
export { commonStyles } from './styling/commonStyles';
export { flexStylesToCss } from './styling/flexStylesToCss';
export { type ShadowName, shadowToCss, shadowToStyle } from './styling/shadows';
export { styled } from './styling/styled';
export { stylesToCss } from './styling/stylesToCss';
export type {
  BorderRadiusValue,
  CornerRadii,
  LayoutProps,
  SpacingProps,
  ViewLayoutProps,
} from './styling/LayoutProps';

export { Box, type BoxProps } from './primitives/Box';
export { BoxAnimated, type BoxAnimatedProps } from './primitives/BoxAnimated';
export { BoxGradient } from './primitives/BoxGradient';
export { FlatList } from './primitives/FlatList';
export {
  KeyboardAvoidingView,
  type KeyboardAvoidingViewProps,
} from './primitives/KeyboardAvoidingView';
export { KeyboardScrollBox, type KeyboardScrollBoxProps } from './primitives/KeyboardScrollBox';
export { KeyboardScrollView, type KeyboardScrollViewProps } from './primitives/KeyboardScrollView';
export { Row, type RowProps } from './primitives/Row';
export { RowAnimated } from './primitives/RowAnimated';
export { SafeAreaBox, type SafeAreaBoxProps } from './primitives/SafeAreaBox';
export { ScrollBox, type ScrollBoxProps } from './primitives/ScrollBox';
export { ScrollBoxIfNeeded } from './primitives/ScrollBoxIfNeeded';
export { Styled } from './primitives/Styled';
export { View, type ViewProps } from './primitives/View';

export { type FontFamily, fontStyles, type FontWeight } from './fonts/fontStyles';
export { loadFonts } from './fonts/loadFonts';

export { getTextScale } from './text/getTextScale';
export { useTextScale } from './form/useTextScale';
export { generateDecoratedText } from './text/generateDecoratedText';
export {
  BAR_MAX_SCALE,
  getMaxFontSizeMultiplier,
  setMaxFontSizeMultiplier,
} from './text/maxFontSizeMultiplier';
export { scaleTextStyle } from './text/scaleTextStyle';
export { SystemTextSizeContext } from './text/SystemTextSizeContext';
export { Text } from './text/Text';
export { TextConfig, type TextType } from './text/TextConfig';
export type { TextStyleProps, TextWeight } from './text/TextStyleProps';

export { AdaptiveMedia, type AdaptiveAsset, type AdaptiveMediaProps } from './media/AdaptiveMedia';
export { useCanSpecifySnapToInterval } from './media/useCanSpecifySnapToInterval';
export { useReducedMotion } from './media/useReducedMotion';

export { announceForAccessibility } from './accessibility/announceForAccessibility';
export { buildAccessibilityHint } from './accessibility/buildAccessibilityHint';
export { getAccountAccessibilityLabel } from './accessibility/getAccountAccessibilityLabel';
export { getProgressRingAccessibilityLabel } from './accessibility/getProgressRingAccessibilityLabel';
export { getTransactionAccessibilityLabel } from './accessibility/getTransactionAccessibilityLabel';
export { ScreenReaderEnabledProvider } from './accessibility/ScreenReaderEnabledProvider';
export { toAccessibilityLabel } from './accessibility/toAccessibilityLabel';
export { toTestID } from './accessibility/toTestID';
export { useIsScreenReaderEnabled } from './accessibility/useIsScreenReaderEnabled';

export { type FocusOptions, requestUpdateFocus } from './focus/requestUpdateFocus';
export { requestUpdateFocusWhenNavigationStateChanged } from './focus/requestUpdateFocusWhenNavigationStateChanged';
export { RootFocusViewProvider } from './focus/RootFocusViewProvider';
export { useInertRef } from './focus/useInertRef';
export { useRequestUpdateFocus } from './focus/useRequestUpdateFocus';

export { type HapticPattern, hapticFeedback } from './haptics/hapticFeedback';
export { blockAccidentalPresses } from './pressable/accidentalPresses';
export { Pressable, type PressableProps, type PressState } from './pressable/Pressable';
export { useAccidentalPressGuard } from './pressable/useAccidentalPressGuard';

export { Spinner, type SpinnerProps } from './spinner/Spinner';
export {
  SpinnerMetricsConfig,
  spinnerSize,
  spinnerThemeConfig,
  type SpinnerVariant,
} from './spinner/spinnerThemeConfig';

export { Button, type ButtonProps } from './button/Button';
export { ButtonBase } from './button/ButtonBase';
export { ButtonIcon, ButtonIconMetricsConfig, type ButtonIconProps } from './button/ButtonIcon';
export {
  buttonFontSize,
  buttonHeight,
  buttonHeightWithIcon,
  buttonIconSize,
  buttonLineHeight,
  ButtonMetricsConfig,
  buttonPadding,
  type ButtonSize,
  buttonSpinnerPadding,
} from './button/buttonMetrics';
export {
  buttonThemeConfig,
  type ButtonVariant,
  getBackground,
  getBorderColor,
  getIconColor,
  getLabelColor,
} from './button/buttonThemeConfig';
export { ButtonToggle, type ButtonToggleOption } from './button/ButtonToggle';
export { buttonToggleConfig, ButtonToggleMetricsConfig } from './button/buttonToggleConfig';
export { Label } from './button/Label';

export { ControlLinks } from './link/ControlLinks';
export { FooterLinkInlineGroup } from './link/FooterLinkInlineGroup';
export type { InlineLink, InlineLinks } from './link/InlineLink';
export { Link, LinkMetricsConfig, type LinkProps } from './link/Link';
export { LinkInline, type LinkInlineProps } from './link/LinkInline';
export { LinkNode } from './link/LinkNode';
export { LinkPressedProvider, useIsLinkPressed } from './link/LinkPressedContext';
export {
  getLinkBorderColor,
  getLinkColor,
  linkThemeConfig,
  type LinkVariant,
} from './link/linkThemeConfig';

export { Overlay } from './overlay/Overlay';
export { OverlayHost } from './overlay/OverlayHost';
export { CoveredContext, OwnWindow } from './overlay/OwnWindow';
export { type OverlayHandle, showOverlay } from './overlay/showOverlay';

export { dragRowsWithMouse } from './touch/dragRowsWithMouse';
export { followFinger } from './touch/followFinger';
export { useFinger } from './touch/useFinger';
export { useListRefresh } from './refresh/useListRefresh';
export { Tooltip, type TooltipProps } from './tooltip/Tooltip';

export { GradientSurfaceSunbeam } from './gradient/GradientSurfaceSunbeam';

export { CVStatusBar, type StatusBarConfig } from './screen/CVStatusBar';
export { isSmall } from './screen/isSmall';
export { type MediaQueries, mediaQueries } from './screen/mediaQueries';
export { ScreenWrapperContext, type ScreenWrapperValue } from './screen/ScreenWrapperContext';
export { useHeaderHeight } from './screen/useHeaderHeight';
export { useKeyboardVisible } from './screen/useKeyboardVisible';
export { useMediaQueries } from './screen/useMediaQueries';
export { useScreenWrapperContext } from './screen/useScreenWrapperContext';
export { useStatusBarHeight } from './screen/useStatusBarHeight';

export { Icon, type IconProps } from './icons/Icon';
export { type IconName, ICONS } from './icons/ICONS';
export { LogoMark, type LogoMarkProps } from './logo-marks/LogoMark';
export { VelmorFOCLogo, type VelmorFOCLogoProps } from './logo-marks/VelmorFOCLogo';
export { getPictogramByName, type PictogramName } from './pictograms/getPictogramByName';
export { Pictogram, type PictogramProps } from './pictograms/Pictogram';

export { Badge, BadgeMetricsConfig, type BadgeProps } from './badge/Badge';
export { AppModalCloseButton_Deprecated } from './header-buttons/AppModalCloseButton_Deprecated';
export { BackButton_Deprecated } from './header-buttons/BackButton_Deprecated';
export { CloseButton_Deprecated } from './header-buttons/CloseButton_Deprecated';
export { FixedWidthHeaderButton_Deprecated } from './header-buttons/FixedWidthHeaderButton_Deprecated';
export { HeaderArrow } from './header-buttons/HeaderArrow';
export { HomeScreenHeaderLeft_Deprecated } from './header-buttons/HomeScreenHeaderLeft_Deprecated';
export { Indicator_Deprecated } from './header-buttons/Indicator_Deprecated';
export { Label_Deprecated } from './header-buttons/Label_Deprecated';
export {
  HeaderButton_Deprecated,
  SkipButton_Deprecated,
} from './header-buttons/HeaderButton_Deprecated';
export { IntercomButton_Deprecated } from './header-buttons/IntercomButton_Deprecated';
export { NotificationsFeedButton_Deprecated } from './header-buttons/NotificationsFeedButton_Deprecated';
export { ScreenHeaderButton_Deprecated } from './header-buttons/ScreenHeaderButton_Deprecated';
export { SettingsDrawerButton_Deprecated } from './header-buttons/SettingsDrawerButton_Deprecated';
export { TransactionsExportButton_Deprecated } from './header-buttons/TransactionsExportButton_Deprecated';
export { SheetHeader, type SheetHeaderProps } from './sheet-header/SheetHeader';

export { Toast, type ToastOptions } from './toast/Toast';
export { useToastFloor } from './toast/useToastFloor';
export { ToastAction, type ToastActionConfig } from './toast/ToastAction';
export {
  toastIconMap,
  ToastMetricsConfig,
  toastThemeConfig,
  type ToastVariant,
} from './toast/toastThemeConfig';
export { ToastUI } from './toast/ToastUI';

export { FooterShadow } from './scroll-box/FooterShadow';
export { ScrollBoxOverFooter } from './scroll-box/ScrollBoxOverFooter';
export {
  ScrollBoxWithFooter_Deprecated,
  type ScrollBoxWithFooterProps,
} from './scroll-box/ScrollBoxWithFooter_Deprecated';
export { useOverflow } from './scroll-box/useOverflow';
export { useRafThrottledValue } from './scroll-box/useRafThrottledValue';
export { Value_Deprecated } from './scroll-box/Value_Deprecated';

export { createLightenedContainerColor } from './image/createLightenedContainerColor';
export { getVariantColors, type IconContainedVariant } from './image/getVariantColors';
export { IconContained, type IconContainedProps } from './image/IconContained';
export { Image, type ImageProps } from './image/Image';
export { ImageBackground, type ImageBackgroundProps } from './image/ImageBackground';
export { StaticMedia, type StaticMediaProps, type VectorSource } from './image/StaticMedia';

export {
  ContentRow,
  ContentRowMetricsConfig,
  type ContentRowProps,
} from './content-row/ContentRow';
export {
  ContentRowExpandable,
  type ContentRowExpandableProps,
} from './content-row/ContentRowExpandable';
export {
  ContentRowExpandableUI,
  type ContentRowExpandableUIProps,
} from './content-row/ContentRowExpandableUI';
export {
  ContentRowSelectable,
  ContentRowSelectableMetricsConfig,
  type ContentRowSelectableProps,
} from './content-row/ContentRowSelectable';
export { createSpecialPermissionContentRowIndicator } from './content-row/createSpecialPermissionContentRowIndicator';
export { DescriptionNode } from './content-row/DescriptionNode';
export { IconNode } from './content-row/IconNode';
export { IndicatorNode } from './content-row/IndicatorNode';
export { LabelNode } from './content-row/LabelNode';
export { type LogoWidth, logoWidths } from './content-row/logoWidths';
export { useValueWrapping } from './content-row/useValueWrapping';
export { ValueNode } from './content-row/ValueNode';

export { InstitutionLogo, type InstitutionLogoProps } from './logo/InstitutionLogo';
export { InstitutionLogoUI, type InstitutionLogoUIProps } from './logo/InstitutionLogoUI';
export { Logo, type LogoProps } from './logo/Logo';
export { ServiceLogo, type ServiceLogoProps } from './logo/ServiceLogo';
export { ServiceLogoUI, type ServiceLogoUIProps } from './logo/ServiceLogoUI';
export { TextIcon, type TextIconProps } from './logo/TextIcon';

export {
  DotPatternBackground,
  type DotPatternBackgroundProps,
} from './gradient/DotPatternBackground';
export {
  GradientBorderAlwaysSunbeam,
  GradientBorderAlwaysSunbeamMetricsConfig,
} from './gradient/GradientBorderAlwaysSunbeam';
export { GradientFillAlwaysSunbeam } from './gradient/GradientFillAlwaysSunbeam';
export { MoonriseGradient_Deprecated } from './gradient/MoonriseGradient_Deprecated';

export {
  CarouselPagination,
  CarouselPaginationMetricsConfig,
  type CarouselPaginationProps,
} from './chip/CarouselPagination';
export { carouselPaginationVariantConfig } from './chip/carouselPaginationVariantConfig';
export { Chip, ChipMetricsConfig, type ChipProps } from './chip/Chip';
export { type ChipVariant, chipVariantConfig } from './chip/chipVariantConfig';

export {
  SectionHeader,
  SectionHeaderMetricsConfig,
  type SectionHeaderProps,
} from './section-header/SectionHeader';
export { sectionHeaderVariantConfig } from './section-header/sectionHeaderVariantConfig';

export { Card, CardMetricsConfig, type CardProps } from './card/Card';
export {
  CardClickable,
  CardClickableMetricsConfig,
  type CardClickableProps,
} from './card/CardClickable';
export { CardFooter, type CardFooterProps } from './card/CardFooter';
export { CardMedia, type CardMediaProps } from './card/CardMedia';
export { CardSectionHeader } from './card/CardSectionHeader';
export {
  CardSelectable,
  CardSelectableMetricsConfig,
  type CardSelectableProps,
} from './card/CardSelectable';
export { CardText, type CardTextProps } from './card/CardText';
export { CardTitle, type CardTitleProps } from './card/CardTitle';
export { ConfigContext } from './card/ConfigContext';
export { type CardVariant, containerVariantConfig } from './card/containerVariantConfig';
export { isDarkVariant } from './card/isDarkVariant';
export { VariantContext } from './card/VariantContext';

export { Form } from './form/Form';
export type { Field, FieldSpecification } from './form/FieldSpecification';
export type { FormHandle, FormInputs, FormOptions, FormValues } from './form/FormTypes';
export type { Indicator, IndicatorOptions } from './form/IndicatorOptions';
export { hasError } from './form/hasError';
export { InputContext, type InputContextValue } from './form/InputContext';
export { InputGroup } from './form/InputGroup';
export { InputWrapper, type InputWrapperProps } from './form/InputWrapper';
export { normalizeIndicatorOptions } from './form/normalizeIndicatorOptions';
export { toggle } from './form/toggle';
export { useForm } from './form/useForm';
export { useInputIndicator } from './form/useInputIndicator';

export { Autocomplete } from './input/Autocomplete';
export { FauxInputWrapper } from './input/FauxInputWrapper';
export { getClearInputIndicator } from './input/getClearInputIndicator';
export { Input } from './input/Input';
export { isPhoneNumberValid } from './input/isPhoneNumberValid';
export { openResetPasswordUrl } from './input/openResetPasswordUrl';
export type { TextInputProps } from './input/TextInput';
export {
  type TextFieldHandle,
  TextInputBase,
  type TextInputBaseProps,
} from './input/TextInputBase';
export type { TextFormProps } from './input/textInputConfig';
export { TextInputType } from './input/TextInputType';

export { ScreenLoader, ScreenLoaderMetricsConfig } from './screen-title/ScreenLoader';
export { ScreenTitle, type ScreenTitleProps } from './screen-title/ScreenTitle';
export {
  screenTitleConfig,
  ScreenTitleMetricsConfig,
  type ScreenTitleVariant,
} from './screen-title/screenTitleConfig';
export { pictogramConfig } from './screen-title/titleWidthClass';

export { BannerFixed, BannerFixedMetricsConfig, type BannerFixedProps } from './banner/BannerFixed';
export { BannerInline, type BannerInlineProps } from './banner/BannerInline';
export type { BannerInlineVariant } from './banner/bannerInlineVariantConfig';

export { HeaderTitle, type HeaderTitleProps } from './scrolling-title/HeaderTitle';
export { useScrollingScreenTitle } from './scrolling-title/useScrollingScreenTitle';

export { ScreenNavAction, type ScreenNavActionProps } from './screen-navigation/ScreenNavAction';
export { ScreenNavigation, type ScreenNavigationProps } from './screen-navigation/ScreenNavigation';
export {
  ScreenNavigationMetricsConfig,
  screenNavigationVariantConfig,
} from './screen-navigation/screenNavigationVariantConfig';
export { ScreenWrapper } from './screen-navigation/ScreenWrapper';
export { Stepper } from './screen-navigation/Stepper';
export { StepperMetricsConfig } from './screen-navigation/stepperVariantConfig';
export { ScreenFooter, type ScreenFooterProps } from './screen-footer/ScreenFooter';
export {
  ScreenFooterMetricsConfig,
  screenFooterVariantConfig,
} from './screen-footer/screenFooterVariantConfig';

export { Arrow_Deprecated } from './small/Arrow_Deprecated';
export { BiometricToggle } from './small/BiometricToggle';
export { EmojiIcon } from './small/EmojiIcon';
export { type EmojiName, getEmojiByName } from './small/getEmojiByName';
export { PasswordMeter } from './small/PasswordMeter';

export type { ActionSheet } from './action-sheet/ActionSheetContext';
export type { ActionSheetCallback, ActionSheetOptions } from './action-sheet/ActionSheetOptions';
export { ActionSheetProvider } from './action-sheet/ActionSheetProvider';
export { connectActionSheet } from './action-sheet/connectActionSheet';
export { useActionSheet } from './action-sheet/useActionSheet';

export { Checkbox, type CheckboxHandle, type CheckboxProps } from './control/Checkbox';
export { CheckboxMetricsConfig, checkboxVariantConfig } from './control/checkboxVariantConfig';
export {
  ControlContentMetricsConfig,
  contentVariantConfig,
  type ControlSize,
  type ControlVariant,
} from './control/contentVariantConfig';
export { ControlContent, type ControlContentProps } from './control/ControlContent';
export {
  controlContentPropsConfig,
  controlContentSubcomponentPropsConfig,
} from './control/controlContentPropsConfig';
export { Radio, type RadioProps } from './control/Radio';
export { RadioMetricsConfig, radioVariantConfig } from './control/radioVariantConfig';
export { Slider, type SliderProps } from './slider/Slider';
export { SliderMetricsConfig, sliderStateConfig } from './slider/sliderStateConfig';
export { Switch, type SwitchProps } from './switch/Switch';

export type { AddressValidations, PostalAddress } from './address/PostalAddress';
export { CalendarHeader } from './calendar/CalendarHeader';
export type { SpecialDate } from './calendar/CalendarMonth';
export { CalendarMonthYearPicker } from './calendar/CalendarMonthYearPicker';
export { CalendarSheet, type CalendarSheetProps } from './calendar/CalendarSheet';
export { Legend } from './calendar/Legend';
export { useCalendarMonthYearPicker } from './calendar/useCalendarMonthYearPicker';
export {
  HeaderSearchInput,
  type HeaderSearchInputProps,
  type SearchFieldHandle,
} from './search-input/HeaderSearchInput';
export { checkboxMeta } from './select/CheckboxInput';
export { radioInputMeta } from './select/RadioInput';
export { Select, type SelectHandle, type SelectProps } from './select/Select';
export type { OptionValue, SelectOption } from './select/SelectOption';

export {
  ContentRowProgress,
  ContentRowProgressMetricsConfig,
  type ContentRowProgressProps,
} from './progress/ContentRowProgress';
export { LeftLabelNode } from './progress/LeftLabelNode';
export {
  ProgressBar,
  ProgressBarMetricsConfig,
  type ProgressBarProps,
} from './progress/ProgressBar';
export { type ProgressVariant, progressVariantConfig } from './progress/progressVariantConfig';
export { RightLabelNode } from './progress/RightLabelNode';

export { CONFETTI_DURATION, Confetti, type ConfettiHandle, PHYSICS } from './confetti/Confetti';
export { useConfetti } from './confetti/useConfetti';
export { normalizePercent } from './ring/normalizePercent';
export {
  ProgressRing,
  ProgressRingMetricsConfig,
  type ProgressRingProps,
} from './ring/ProgressRing';
export { ProgressRingCategory, type ProgressRingCategoryProps } from './ring/ProgressRingCategory';
export { type ProgressRingSize, progressRingSizeConfig } from './ring/progressRingSizeConfig';
export {
  type ProgressRingVariant,
  progressRingVariantConfig,
} from './ring/progressRingVariantConfig';

export { SkeletonBarGraph } from './skeleton/SkeletonBarGraph';
export { SkeletonBox, type SkeletonBoxProps } from './skeleton/SkeletonBox';
export { SkeletonCalendar } from './skeleton/SkeletonCalendar';
export { SkeletonCardFooterButton } from './skeleton/SkeletonCardFooterButton';
export { SkeletonCardHeading } from './skeleton/SkeletonCardHeading';
export { SkeletonChart } from './skeleton/SkeletonChart';
export { SkeletonChip } from './skeleton/SkeletonChip';
export { SkeletonContentRow } from './skeleton/SkeletonContentRow';
export { SkeletonCreditScoreCard } from './skeleton/SkeletonCreditScoreCard';
export { SkeletonCreditScoreChart } from './skeleton/SkeletonCreditScoreChart';
export { SkeletonCreditScoreDial } from './skeleton/SkeletonCreditScoreDial';
export { SkeletonGraph } from './skeleton/SkeletonGraph';
export { SkeletonLabelValue } from './skeleton/SkeletonLabelValue';
export { SkeletonLargeText } from './skeleton/SkeletonLargeText';
export { SkeletonLineOfText } from './skeleton/SkeletonLineOfText';
export { SkeletonProgressBar } from './skeleton/SkeletonProgressBar';
export { SkeletonScreen } from './skeleton/screens/SkeletonScreen';
export { SkeletonSheetFooter } from './skeleton/SkeletonSheetFooter';
export { SkeletonSpacer } from './skeleton/SkeletonSpacer';
export { SkeletonSpendingBreakdown } from './skeleton/SkeletonSpendingBreakdown';
export { SkeletonSubscriptionCard } from './skeleton/SkeletonSubscriptionCard';
