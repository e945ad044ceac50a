/*
 * Builds the samples for the parts around a screen's content: navigation bars, steps, footers, a
 * scrolling body, badges, sheet headers and the older header buttons and row parts. The module
 * holds no state; progress, steps, badge counts and the checkbox are fixed values. Handlers go to
 * one function that does nothing, and parts used more than once, such as the back action and the
 * indicator list, are shared constants. Samples for a dark or coloured ground are wrapped in
 * `OnCover` or in a coloured box, because their light variants need that contrast.
 */
import { Arrow_Deprecated } from '../small/Arrow_Deprecated';
import {
  HeaderButton_Deprecated,
  SkipButton_Deprecated,
} from '../header-buttons/HeaderButton_Deprecated';
import { BackButton_Deprecated } from '../header-buttons/BackButton_Deprecated';
import { CloseButton_Deprecated } from '../header-buttons/CloseButton_Deprecated';
import { HeaderArrow } from '../header-buttons/HeaderArrow';
import { Badge } from '../badge/Badge';
import { FixedWidthHeaderButton_Deprecated } from '../header-buttons/FixedWidthHeaderButton_Deprecated';
import { HomeScreenHeaderLeft_Deprecated } from '../header-buttons/HomeScreenHeaderLeft_Deprecated';
import { IntercomButton_Deprecated } from '../header-buttons/IntercomButton_Deprecated';
import { NotificationsFeedButton_Deprecated } from '../header-buttons/NotificationsFeedButton_Deprecated';
import { ScreenHeaderButton_Deprecated } from '../header-buttons/ScreenHeaderButton_Deprecated';
import { TransactionsExportButton_Deprecated } from '../header-buttons/TransactionsExportButton_Deprecated';
import { SheetHeader } from '../sheet-header/SheetHeader';
import { Indicator_Deprecated } from '../header-buttons/Indicator_Deprecated';
import type { IndicatorType } from '../header-buttons/IndicatorGlyph';
import { Label_Deprecated } from '../header-buttons/Label_Deprecated';
import { Link } from '../link/Link';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { ScreenFooter } from '../screen-footer/ScreenFooter';
import { ScreenNavigation } from '../screen-navigation/ScreenNavigation';
import { Stepper } from '../screen-navigation/Stepper';
import { ScrollBoxWithFooter_Deprecated } from '../scroll-box/ScrollBoxWithFooter_Deprecated';
import { Value_Deprecated } from '../scroll-box/Value_Deprecated';
import { HeaderTitle } from '../scrolling-title/HeaderTitle';
import { EmojiIcon } from '../small/EmojiIcon';
import { PasswordMeter } from '../small/PasswordMeter';
import { Text } from '../text/Text';
import { Button } from '../button/Button';
import type { GalleryFamily } from './GalleryFamily';
import { OnCover } from './OnCover';

/**
 * Fills the handler props so that the parts look and respond as pressable ones. As it changes
 * nothing, the footer's checkbox stays checked and the sheet header's back button leads nowhere.
 */
const ignore = () => {};

/**
 * Written out by hand, because a type leaves no list behind at run time. The annotation rejects a
 * misspelt name, but it does not notice a missing one: a member added to `IndicatorType` has to be
 * added here too, or the gallery leaves it out without an error. The names also serve as React
 * keys below, so a name may appear once.
 */
const INDICATORS: IndicatorType[] = [
  'chevron',
  'gear',
  'clear',
  'selected',
  'loader',
  'info',
  'plus',
  'arrow',
  'x',
];

/**
 * The left action shared by the `ScreenNavigation` samples, so they differ in their centre and
 * right side alone. `as const` keeps `icon` as the literal `'arrowBack'`; a plain object would
 * widen it to `string`, which does not fit a prop that takes a fixed set of icon names.
 */
const back = { icon: 'arrowBack', onPress: ignore, accessibilityLabel: 'Go Back' } as const;

const Paragraphs = ({ count }: { count: number }) => (
  <Box p={2} gap={1}>
    <Link label="Help" onPress={ignore} />
    {Array.from({ length: count }, (_, index) => (
      <Text.ParagraphLarge key={index}>Line {index + 1} of the content</Text.ParagraphLarge>
    ))}
  </Box>
);

/**
 * The scrolling body is shown twice at a height of 280, with 2 lines and with 20, to compare short
 * content with long. Twenty lines would have less than 14 each in that height, even before the
 * footer, gaps and padding take their part. In the first navigation bar the badge's 3 is repeated
 * in its accessibility label, and nothing ties them together, so change both. The two password
 * samples differ in length, 3 and 6 characters, to show two readings of the meter.
 */
export const family: GalleryFamily = {
  title: 'Screen parts',
  variants: {
    'navigation bar': (
      <Box gap={2}>
        <ScreenNavigation
          backgroundColor="qz-color-surface-default"
          border="persistent"
          leftAction={back}
          centerContent="Rainy Day Fund"
          rightActions={[
            {
              icon: 'notifications',
              hasBadge: true,
              badgeLabel: 3,
              accessibilityLabel: '3 notifications',
            },
            { icon: 'settingsGear', accessibilityLabel: 'Settings' },
          ]}
        />
        <ScreenNavigation
          leftAction={back}
          centerContent={{
            contentType: 'iconContainedTitle',
            icon: { name: 'savings' },
            title: 'A title that is much longer than the room it has',
          }}
          rightActions={{ label: 'Save', onPress: ignore }}
        />
        <ScreenNavigation
          leftAction={back}
          centerContent={{ contentType: 'progressBar', progress: 40 }}
        />
      </Box>
    ),
    'navigation bar on dark': (
      <OnCover>
        <ScreenNavigation
          variant="alwaysLight"
          leftAction={back}
          centerContent={{ contentType: 'stepper', totalSteps: 5, completedSteps: 3 }}
          rightActions={{ label: 'Skip', onPress: ignore }}
        />
        <HeaderTitle visible title="Net Worth" />
      </OnCover>
    ),
    steps: (
      <Row>
        <Stepper totalSteps={5} completedSteps={2} />
      </Row>
    ),
    footer: (
      <ScreenFooter
        hasBorder
        hasRoundedCorners
        chip={{ label: 'No fees', variant: 'secondary' }}
        disclaimerType={{
          topText: 'You can change this at any time in the settings.',
          bottomText: {
            text: 'By continuing you agree to our terms.',
            alignment: 'center',
            inlineLinks: [{ label: 'Terms', onPress: ignore }],
          },
          checkbox: { label: 'Remind me each month', isChecked: true, onChange: ignore },
        }}
        topButton={{ label: 'Continue', onPress: ignore }}
        bottomButton={{ label: 'Not now', onPress: ignore }}
        link={{ label: 'Why do we ask?', onPress: ignore }}
      />
    ),
    'scrolling body over a footer': (
      <Row gap={2}>
        {[2, 20].map((count) => (
          <Box key={count} flex={1} height={280}>
            <ScrollBoxWithFooter_Deprecated
              disablePadding
              footer={
                <Box p={2}>
                  <Button label="Save" onPress={ignore} />
                </Box>
              }
            >
              <Paragraphs count={count} />
            </ScrollBoxWithFooter_Deprecated>
          </Box>
        ))}
      </Row>
    ),
    'older header buttons': (
      <Row wrap alignItems="center" gap={1}>
        <HeaderArrow onPress={ignore} />
        <BackButton_Deprecated onPress={ignore} />
        <CloseButton_Deprecated onPress={ignore} />
        <HeaderButton_Deprecated label="Edit" onPress={ignore} />
        <SkipButton_Deprecated onPress={ignore} />
        <FixedWidthHeaderButton_Deprecated label="Done" onPress={ignore} />
        <ScreenHeaderButton_Deprecated icon="share" accessibilityLabel="Share" onPress={ignore} />
        <IntercomButton_Deprecated />
      </Row>
    ),
    'older header buttons on the cover': (
      <OnCover>
        <Row justifyContent="space-between">
          <HomeScreenHeaderLeft_Deprecated />
          <Row>
            <TransactionsExportButton_Deprecated />
            <NotificationsFeedButton_Deprecated />
          </Row>
        </Row>
      </OnCover>
    ),
    badges: (
      <Row gap={4} p={1.5}>
        <Badge iconProps={{ name: 'notifications' }} label="3" />
        <Badge iconProps={{ name: 'notifications' }} label="12" position="left" />
        <Badge iconProps={{ name: 'notifications' }} showBadge={false} />
        <Box color="qz-color-surface-sunbeam-start" p={1.5} borderRadius={16}>
          <Badge variant="primaryOnDark" iconProps={{ name: 'notifications' }} label="2" />
        </Box>
      </Row>
    ),
    'older sheet headers': (
      <Box gap={1}>
        <SheetHeader backHandler={ignore} rightButton={{ text: 'Done', handler: ignore }}>
          Choose an account
        </SheetHeader>
        <SheetHeader
          color="qz-color-fill-accent"
          subTitle={<Text.CaptionRegular>Ends in 4021</Text.CaptionRegular>}
        >
          Checking
        </SheetHeader>
      </Box>
    ),
    'older row parts': (
      <Box gap={1.5}>
        <Row wrap gap={1}>
          {INDICATORS.map((type) => (
            <Indicator_Deprecated key={type} type={type} />
          ))}
        </Row>
        <Row justifyContent="space-between">
          <Label_Deprecated icon="savings">Savings</Label_Deprecated>
          <Value_Deprecated>$4,650</Value_Deprecated>
        </Row>
      </Box>
    ),
    'arrows, emojis, password meter': (
      <Box gap={1}>
        <Row gap={2} alignItems="center">
          <Arrow_Deprecated />
          <Arrow_Deprecated type="short" direction="left" />
          <Arrow_Deprecated type="block" direction="up" />
          <Arrow_Deprecated type="chevron" />
          <Arrow_Deprecated type="chevron" size="small" direction="down" />
          <Arrow_Deprecated type="chevron" size="extraSmall" />
          <EmojiIcon emoji="moneybag" size={24} />
        </Row>
        <PasswordMeter currentPassword="abc" />
        <PasswordMeter currentPassword="abcdef" />
      </Box>
    ),
  },
};
