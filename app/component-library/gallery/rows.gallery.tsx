/*
 * Builds the samples for content rows: accounts, transactions, details, expandable rows and
 * selectable rows. Plain rows are inline elements, while the selectable ones that respond to a
 * press come from `Choices` and `Toggle`, which keep the selection in state and hand it down
 * through `formProps`. The rows do not own the selection: a press calls back, the state changes,
 * and the new value comes in as `selected`.
 */
import { type ReactNode, useState } from 'react';
import { ContentRow } from '../content-row/ContentRow';
import { ContentRowExpandable } from '../content-row/ContentRowExpandable';
import { ContentRowSelectable } from '../content-row/ContentRowSelectable';
import type { RowSelectionProps } from '../content-row/ContentRowSelectable';
import { ServiceLogoUI } from '../logo/ServiceLogoUI';
import { Box } from '../primitives/Box';
import { Text } from '../text/Text';
import type { GalleryFamily } from './GalleryFamily';

const ignore = () => {};

/**
 * Leaves no padding or gap, so the rows touch, and clips them so that the first and last follow
 * the rounded corners.
 */
const Panel = ({ children }: { children: ReactNode }) => (
  <Box
    color="qz-color-fill-default"
    borderRadius="qz-dimension-border-radius-large"
    overflow="hidden"
  >
    {children}
  </Box>
);

/**
 * Returns an array without a wrapper, so the rows sit directly in the panel beside the toggles;
 * that is why they need keys.
 */
function Choices() {
  // Holds the label of the chosen row, which keeps the choice to one: pressing `Savings` makes
  // `label === chosen` false for `Checking`. The first value has to match one of the labels, or no
  // row starts out selected.
  const [chosen, setChosen] = useState('Checking');
  return ['Checking', 'Savings'].map((label) => (
    <ContentRowSelectable
      key={label}
      input="radio"
      label={label}
      description="Ends in 4021"
      border
      formProps={{ selected: label === chosen, onPress: () => setChosen(label) }}
    />
  ));
}

/**
 * One component serves both kinds of input. The two uses in `selectable` have separate state, so
 * switching one leaves the other as it is.
 */
function Toggle({ input }: { input: 'checkbox' | 'switch' }) {
  const [selected, setSelected] = useState(true);
  // Both callbacks get the same setter, so the state follows whichever of them the row calls with
  // the new value. The setter stores what it is given and does not flip the old value, so being
  // called twice with the same value does no harm.
  const formProps: RowSelectionProps = { selected, onChange: setSelected, onToggle: setSelected };
  return (
    <ContentRowSelectable
      input={input}
      icon={{ name: 'groceries', variant: 'spendingCategory', containerColor: 'green600' }}
      label="Weekly summary"
      value="$86.24"
      border
      formProps={formProps}
    />
  );
}

/**
 * The account figures add up: $4,218 less $1,204 is $3,014. The details cover the forms a prop can
 * take: `value` as text or a number, `label` as a string or an object with a line limit, and
 * `spinner` with or without an accessibility label. The disabled switch gets `selected` but no
 * callback, so it needs no state and stays on.
 */
export const family: GalleryFamily = {
  title: 'Rows',
  variants: {
    accounts: (
      <Panel>
        <ContentRow
          icon={{ name: 'accountBalance', containerColor: 'qz-color-fill-iconContainer' }}
          label="Checking"
          value="$4,218"
          indicator="chevronDown"
          onPress={ignore}
        />
        <ContentRow
          icon={{ name: 'creditCardPayment', containerColor: 'qz-color-fill-iconContainer' }}
          label="Credit Cards"
          value="−$1,204"
          indicator="chevronDown"
          onPress={ignore}
          border
        />
        <ContentRow
          icon={{ name: 'accountBalance', containerColor: 'qz-color-fill-iconContainer' }}
          label="Net Cash"
          value="$3,014"
          indicator={{ name: 'info', onPress: ignore, accessibilityLabel: 'What is net cash?' }}
          onPress={ignore}
        />
      </Panel>
    ),
    transactions: (
      <Panel>
        <ContentRow
          icon={{
            name: 'groceries',
            variant: 'spendingCategory',
            containerColor: 'qz-color-category-spending-groceries',
          }}
          label="Fern & Field Market"
          description="June 17"
          value="$86.24"
          border
          onPress={ignore}
        />
        <ContentRow
          logo={<ServiceLogoUI name="Juniper Electric" serviceColor="#8A5A00" size={36} />}
          label="Juniper Electric"
          description="June 15"
          value="$118.40"
          border
          onPress={ignore}
        />
        <ContentRow
          logo={<ServiceLogoUI name="Brightwater School" isPayroll size={36} />}
          label="Brightwater School of Music and Performing Arts"
          description="A description without a limit, which takes as many lines as it needs"
          value={{ text: '+$2,840.00', color: 'qz-color-text-semantic-success' }}
          onPress={ignore}
        />
      </Panel>
    ),
    details: (
      <Panel>
        <ContentRow label="Status" value="Healthy" border />
        <ContentRow
          label="Email"
          value="a.very.long.address.indeed@example-company.com"
          contentPriority="value"
          border
        />
        <ContentRow
          label="$1,117.52"
          description="Statement balance"
          descriptionPosition="top"
          spinner={{ accessibilityLabel: 'Loading' }}
          border
        />
        <ContentRow
          label={{ text: 'Two lines for a label that would not fit on one', numberOfLines: 2 }}
          value={12}
          spinner={{}}
          indicator="chevronRight"
          onPress={ignore}
        />
      </Panel>
    ),
    expandable: (
      <Panel>
        <ContentRowExpandable label="How is this counted?" hasBorderWhenOpen isOpenByDefault>
          <Text.ParagraphRegular ph={3} pv={2}>
            Every purchase of this month, without transfers.
          </Text.ParagraphRegular>
        </ContentRowExpandable>
        <ContentRowExpandable label="Closed" value="$20">
          <Text.ParagraphRegular p={3}>Shown once it is open.</Text.ParagraphRegular>
        </ContentRowExpandable>
      </Panel>
    ),
    selectable: (
      <Panel>
        <Choices />
        <Toggle input="checkbox" />
        <Toggle input="switch" />
        <ContentRowSelectable
          input="switch"
          label="Disabled"
          description="Needs a linked account"
          isDisabled
          formProps={{ selected: true }}
        />
      </Panel>
    ),
  },
};
