/*
 * Shows the charges of the coming week, or an empty notice if there are none, followed by later
 * charges under their own heading. The later list starts shortened, and a button reveals the rest.
 */
import { useState } from 'react';
import { Box, Button, Pictogram, Text } from '~/component-library';
import type { BillCardLogoViewer } from '~/components/recurring/BillCardBadgeLogo';
import { getPluralHeader } from '~/models/recurring/getPluralHeader';
import { EmptySection } from './cards/EmptySection';
import { ChargeCards } from './ChargeCards';
import type { CalendarData } from './useCalendarData';

export function SevenDayView({ data, viewer }: { data: CalendarData; viewer: BillCardLogoViewer }) {
  const { initialItemsToShow, moreChargesDueLater, seeChargesDueLaterInitialValue } = data;
  const [showsAll, setShowsAll] = useState(false);
  // An undefined end makes `slice` return the whole list. With 12 later charges and an initial
  // value of 5, 5 show and `hidden` is 7; after the press all 12 show, `hidden` is 0 and the
  // button goes away. Nothing sets the state back until the component remounts.
  const later = moreChargesDueLater.slice(0, showsAll ? undefined : seeChargesDueLaterInitialValue);
  const hidden = moreChargesDueLater.length - later.length;
  return (
    <Box gap={1.5}>
      {initialItemsToShow.length === 0 && (
        <EmptySection
          title="A quiet week"
          description="Nothing is due in the next 7 days."
          backgroundColor="qz-color-fill-default"
          titleColor="qz-color-text-default"
          descriptionColor="qz-color-text-subtle"
          source={<Pictogram name="nothingDue" size={80} />}
        />
      )}
      <ChargeCards items={initialItemsToShow} viewer={viewer} />
      {later.length > 0 && (
        <Text.HeadingXSmall accessibilityRole="header" mt={1.5} mb={0.5} ml={1}>
          Coming later
        </Text.HeadingXSmall>
      )}
      <ChargeCards items={later} viewer={viewer} />
      {hidden > 0 && (
        <Button
          variant="secondary"
          size="medium"
          alignSelf="center"
          label={`See ${getPluralHeader(hidden, 'later charge')}`}
          onPress={() => setShowsAll(true)}
        />
      )}
    </Box>
  );
}
