/*
 * Supplies the card and section header examples as a map from caption to element, built once when
 * the module loads. Sample texts and a link element are shared between several cards to keep the
 * examples short. Selectable cards are the exception to the static examples: a small component
 * holds the selection for each of them, so they react to presses. The constants must stand above
 * the exported object, which reads them while the module loads.
 */
import { useState } from 'react';
import { Button } from '../button/Button';
import { Card } from '../card/Card';
import { CardClickable } from '../card/CardClickable';
import { CardFooter } from '../card/CardFooter';
import { CardMedia } from '../card/CardMedia';
import { CardSectionHeader } from '../card/CardSectionHeader';
import { CardSelectable, type CardSelectableProps } from '../card/CardSelectable';
import { CardText } from '../card/CardText';
import { CardTitle } from '../card/CardTitle';
import { ContentRow } from '../content-row/ContentRow';
import { Link } from '../link/Link';
import { Box } from '../primitives/Box';
import { SectionHeader } from '../section-header/SectionHeader';
import type { GalleryFamily } from './GalleryFamily';
import { OnCover } from './OnCover';

/**
 * Stands in wherever a card, link or button needs a handler, so presses have no effect.
 */
const ignore = () => {};

/**
 * Spread into both `CardMedia` and `CardText`, so the keys must remain prop names that both of
 * them accept.
 */
const TEXTS = { headline: 'Rainy Day Fund', description: '$350 to go' };

/**
 * `control` is also the React key in the 'selectable' example, so it may occur only once in this
 * list. The type annotation keeps `variant` optional and open to the other card variants; the dark
 * example relies on this when it passes 'secondaryOnDark', which is not in the list.
 */
const PLANS: Pick<CardSelectableProps, 'control' | 'variant'>[] = [
  { control: 'radio' },
  { control: 'checkbox', variant: 'secondary' },
  { control: 'none', variant: 'secondary' },
];

/**
 * Shows one card that can be switched on and off. The headline names the control, so `control:
 * 'radio'` reads With "radio".
 */
function Selectable({ control, variant }: (typeof PLANS)[number]) {
  // Starts selected. `onPress` reports no value, so it inverts the current one: true becomes
  // false, then true again. `onChange` passes the new value itself and goes straight to the
  // setter. Both end in the same state, so the card looks the same whichever of them it calls.
  const [selected, setSelected] = useState(true);
  return (
    <CardSelectable
      control={control}
      variant={variant}
      text={<CardText headline={`With "${control}"`} description="Press to change" />}
      formProps={{ selected, onPress: () => setSelected(!selected), onChange: setSelected }}
    />
  );
}

/**
 * One element used in two footers. React elements are immutable descriptions, so the same one can
 * appear in several places, and each place gets its own instance.
 */
const link = <Link label="See all" onPress={ignore} />;

/**
 * The cards combine the optional slots `title`, `sectionHeader`, `media`, `text` and `footer` in
 * different ways, so that a change to one slot can be checked next to the others. `title` takes
 * either an element or plain text, as the dark card shows. One section header has an overlong
 * label on purpose, to show what happens when the text does not fit on a line.
 */
export const family: GalleryFamily = {
  title: 'Cards',
  variants: {
    'title, section header, rows, footer': (
      <Card
        title={<CardTitle title="Accounts" rightContent="link" label="Edit" onPress={ignore} />}
        sectionHeader={
          <CardSectionHeader
            variant="metricWarning"
            label="Over budget"
            description="12 days left"
          />
        }
        footer={
          <CardFooter
            footerType="singleButton"
            hasBorder
            button={<Button label="See all" variant="secondary" onPress={ignore} />}
          />
        }
      >
        <ContentRow label="Dining & Drinks" value="$364" border />
        <ContentRow label="Groceries" value="$412" />
      </Card>
    ),
    'dismissable title, pictogram': (
      <Card
        title={<CardTitle title="For you" rightContent="dismissable" onPress={ignore} />}
        sectionHeader={<CardSectionHeader label="Recommended" onPress={ignore} />}
        media={<CardMedia mediaType="pictoRight" pictogram="networkError" {...TEXTS} />}
        footer={<CardFooter footerType="linkLeftAligned" link={link} />}
      />
    ),
    clickable: (
      <Box gap={2}>
        <CardClickable
          variant="emphasized"
          onPress={ignore}
          text={<CardText {...TEXTS} largeValue="$4,650" hasChevron />}
        />
        <CardClickable
          variant="secondary"
          onPress={ignore}
          media={<CardMedia pictogram="recurring" hasContainer />}
          text={<CardText {...TEXTS} />}
        />
      </Box>
    ),
    selectable: (
      <Box gap={2}>
        {PLANS.map((plan) => (
          <Selectable key={plan.control} {...plan} />
        ))}
      </Box>
    ),
    'on dark': (
      <OnCover>
        <Card
          variant="primaryOnDark"
          title="Plain title"
          text={<CardText {...TEXTS} hasChevron />}
          footer={<CardFooter footerType="linkCentered" hasBorder link={link} />}
        />
        <Selectable control="radio" variant="secondaryOnDark" />
      </OnCover>
    ),
    'section headers': (
      <Box>
        <SectionHeader label="Linked Accounts" description="$1,182.66 total spend" />
        <SectionHeader label="Tags" hasIcon onPress={ignore} />
        <SectionHeader label="New" variant="informational" hasIcon />
        <SectionHeader label="On track" variant="success" hasIcon />
        <SectionHeader label="Needs sign-in" variant="systemWarning" hasIcon />
        <SectionHeader
          label="Over budget, with a name that is far too long for one line"
          variant="metricWarning"
          description="12 days left"
        />
        <OnCover>
          <SectionHeader label="On dark" variant="primaryOnDark" description="Description" />
        </OnCover>
      </Box>
    ),
  },
};
