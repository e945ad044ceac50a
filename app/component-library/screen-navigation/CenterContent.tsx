/*
 * Turns the content given for the middle of the navigation bar into elements. Empty values show
 * nothing, a string becomes a title and ready-made nodes are returned unchanged. Whatever remains
 * is read as a configuration whose contentType picks the layout. The variant supplies the default
 * title color and the styles of the progress bar and the stepper.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { IconContained, type IconContainedProps } from '../image/IconContained';
import { Logo, type LogoProps } from '../logo/Logo';
import { Row } from '../primitives/Row';
import { ProgressBar } from '../progress/ProgressBar';
import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';
import { isReadyMade } from './isReadyMade';
import {
  screenNavigationVariantConfig,
  type ScreenNavigationVariant,
} from './screenNavigationVariantConfig';
import { Stepper } from './Stepper';

type Title = string | { text: string; color?: ColorName };
type TitleIcon = IconName | { name: IconName; color?: ColorName };

type Configuration =
  | { contentType: 'title'; title: Title }
  | { contentType: 'iconTitle' | 'titleIcon'; icon: TitleIcon; title: Title }
  | {
      /**
       * The size is not among the picked fields, because the bar sets it to MARK_SIZE, the same as
       * for a logo.
       */
      contentType: 'iconContainedTitle';
      icon: Pick<IconContainedProps, 'name' | 'color' | 'variant' | 'containerColor'>;
      title: Title;
    }
  | { contentType: 'logoTitle'; logoSource: LogoProps['source']; title: Title }
  | { contentType: 'progressBar'; progress: number }
  | ({ contentType: 'stepper' } & Pick<
      ComponentProps<typeof Stepper>,
      'totalSteps' | 'completedSteps'
    >)
  | { contentType: 'slot'; children?: ReactNode };

export type CenterContentConfig = Configuration | ReactNode;

interface Props {
  content: CenterContentConfig;
  variant: ScreenNavigationVariant;
}

const MARK_SIZE = 28;
/**
 * React Native does not shrink flex items by default. Without this, a long title would keep its
 * full width in a Pair and overflow instead of being cut to one line.
 */
const SHRINKING = { flexShrink: 1 } as const;

function TitleText({ title, variant }: { title: Title; variant: ScreenNavigationVariant }) {
  // A string has no color of its own, so it takes the variant's label color, as does an object
  // without a color.
  const { text, color } = typeof title === 'string' ? { text: title } : title;
  return (
    <Text.LabelRegular
      numberOfLines={1}
      color={color ?? screenNavigationVariantConfig[variant].label}
      style={SHRINKING}
    >
      {text}
    </Text.LabelRegular>
  );
}

const SmallIcon = ({ icon }: { icon: TitleIcon }) => (
  <Icon {...(typeof icon === 'string' ? { name: icon } : icon)} />
);

/**
 * Shows its children in the given order, which is the only difference between iconTitle and
 * titleIcon. The maximum width gives a long title a limit to shrink to.
 */
const Pair = ({ children }: { children: ReactNode }) => (
  <Row gap={1} alignItems="center" maxWidth="100%">
    {children}
  </Row>
);

/** Renders the middle of the navigation bar, such as a title, a progress bar or a stepper. */
export function CenterContent({ content, variant }: Props) {
  // Allows content such as `condition && config`. It has to come first, because reading
  // contentType from null would throw.
  if (content == null || typeof content === 'boolean') return null;
  if (typeof content === 'string') return <TitleText title={content} variant={variant} />;
  if (isReadyMade(content)) return content;

  // The cast is not checked at run time, so an object of another shape also gets this far.
  const config = content as Configuration;
  const { progress, stepper } = screenNavigationVariantConfig[variant];
  switch (config.contentType) {
    case 'title':
      return <TitleText title={config.title} variant={variant} />;
    case 'iconTitle':
      return (
        <Pair>
          <SmallIcon icon={config.icon} />
          <TitleText title={config.title} variant={variant} />
        </Pair>
      );
    case 'titleIcon':
      return (
        <Pair>
          <TitleText title={config.title} variant={variant} />
          <SmallIcon icon={config.icon} />
        </Pair>
      );
    case 'iconContainedTitle':
      return (
        <Pair>
          <IconContained {...config.icon} size={MARK_SIZE} />
          <TitleText title={config.title} variant={variant} />
        </Pair>
      );
    case 'logoTitle':
      return (
        <Pair>
          <Logo source={config.logoSource} size={MARK_SIZE} />
          <TitleText title={config.title} variant={variant} />
        </Pair>
      );
    case 'progressBar':
      return (
        <ProgressBar
          accessibilityLabel="Progress"
          progress={config.progress}
          variant={progress}
          width="100%"
        />
      );
    case 'stepper': {
      // Picks the two fields by name, so that contentType is not passed on to the stepper.
      const { totalSteps, completedSteps } = config;
      return <Stepper {...{ totalSteps, completedSteps }} variant={stepper} />;
    }
    case 'slot':
      return config.children;
    // An unknown type, such as `{ contentType: 'other' }`, leaves the middle empty instead of
    // failing.
    default:
      return null;
  }
}
