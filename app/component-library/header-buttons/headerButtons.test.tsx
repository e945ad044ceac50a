/*
 * Tests the header buttons through what a user or a screen reader meets: labels, hints, badges and
 * presses. The navigation helpers are mocked, so a press is checked by the calls it makes and no
 * screen opens. The badge count store is the real one, and the bell test sets its state directly.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { openModal } from '~/navigation/helpers/openModal';
import { returnToHome } from '~/navigation/helpers/returnToHome';
import { Route } from '~/navigation/helpers/Route';
import { useNotificationsBadgeCountStore } from '~/state/stores/notificationsBadgeCount/useNotificationsBadgeCountStore';
import { AppModalCloseButton_Deprecated } from './AppModalCloseButton_Deprecated';
import { FixedWidthHeaderButton_Deprecated } from './FixedWidthHeaderButton_Deprecated';
import { HeaderButton_Deprecated } from './HeaderButton_Deprecated';
import { Indicator_Deprecated } from './Indicator_Deprecated';
import { NotificationsFeedButton_Deprecated } from './NotificationsFeedButton_Deprecated';
import { TransactionsExportButton_Deprecated } from './TransactionsExportButton_Deprecated';

jest.mock('~/navigation/helpers/closeAppModal', () => ({ closeAppModal: jest.fn() }));
jest.mock('~/navigation/helpers/returnToHome', () => ({ returnToHome: jest.fn() }));
jest.mock('~/navigation/helpers/openModal', () => ({ openModal: jest.fn() }));

// Clears the recorded calls, because the mocks are shared by all tests here and several tests
// count calls exactly.
beforeEach(() => jest.clearAllMocks());

// The columns are the store's total, the text on the badge and the hint. The row with 1 covers the
// singular, and null means that no "0" may appear.
test.each([
  [0, null, 'Press to navigate to the notifications feed.'],
  [1, '1', 'You have 1 notification, Press to navigate to the notifications feed.'],
  [5, '5', 'You have 5 notifications, Press to navigate to the notifications feed.'],
])(
  'the bell shows the number of unread notifications, or no number if there are none (%d)',
  async (count, badge, hint) => {
    await render(<NotificationsFeedButton_Deprecated />);
    // Set after the first render, so the test also proves that a mounted button follows the store.
    // `act` applies the resulting render before the checks.
    await act(() => useNotificationsBadgeCountStore.setState({ total: count }));
    expect(screen.getByTestId('notifications').props.accessibilityHint).toBe(hint);
    if (badge) expect(screen.getByText(badge)).toBeOnTheScreen();
    else expect(screen.queryByText('0')).toBeNull();
  },
);

// The numbers are the expected calls of `closeAppModal` and `returnToHome`. Going home replaces
// closing the modal, and `onClose` must run once in every row.
test.each([
  [{}, 1, 0],
  [{ returnHomeOnClose: true }, 0, 1],
  [{ dismissModal: false }, 0, 0],
])(
  'a modal’s close button closes the modal, opens the home screen or only calls `onClose` (%j)',
  async (props, closed, wentHome) => {
    const onClose = jest.fn();
    await render(
      <AppModalCloseButton_Deprecated
        routeName={Route.AppModal_Alert}
        onClose={onClose}
        {...props}
      />,
    );
    await fireEvent.press(screen.getByLabelText('Close Modal'));
    expect(closeAppModal).toHaveBeenCalledTimes(closed);
    expect(returnToHome).toHaveBeenCalledTimes(wentHome);
    expect(onClose).toHaveBeenCalledTimes(1);
  },
);

const spending = { label: 'Groceries', includeInSpending: true };

// The last row has an empty category label, so the name falls back to "Food". That meta category
// also switches both filters off. In the second row, `includeInSpending` is what turns
// `showIgnoredFilter` on.
test.each([
  [{}, undefined, false, true],
  [{ transactionCategory: spending }, 'Groceries', true, true],
  [{ transactionCategory: { label: '' }, metaCategoryLabel: 'Food' }, 'Food', false, false],
])(
  'the export button exports the category that the list shows, if any (%j)',
  async (props, category, showIgnoredFilter, showTaxDeductibleFilter) => {
    await render(<TransactionsExportButton_Deprecated {...props} />);
    const button = screen.getByLabelText('Export transactions');
    expect(button.props.accessibilityHint).toBe('Press to Export transactions as a CSV file');
    await fireEvent.press(button);
    expect(openModal).toHaveBeenCalledWith(Route.AppModal_TransactionsExport, {
      formArea: 'transactionDetails',
      transactionCategoryName: category,
      showIgnoredFilter,
      showTaxDeductibleFilter,
    });
  },
);

test('a header button can be disabled or have a fixed width', async () => {
  const onPress = jest.fn();
  const onLayoutDone = jest.fn();
  await render(
    <>
      <HeaderButton_Deprecated label="Save" disabled onPress={onPress} />
      <FixedWidthHeaderButton_Deprecated label="Edit" testID="edit" onLayoutDone={onLayoutDone} />
    </>,
  );
  await fireEvent.press(screen.getByText('Save'));
  expect(onPress).not.toHaveBeenCalled();

  // A function, so that each use reads the element again and sees the style after the latest
  // layout event.
  const box = () => screen.getByTestId('edit').parent;
  // The first measured width must stay: after 80, the later 120 changes nothing, and
  // `onLayoutDone` is not called a second time.
  for (const width of [80, 120]) {
    await fireEvent(box()!, 'layout', { nativeEvent: { layout: { width } } });
  }
  expect(StyleSheet.flatten(box()?.props.style).width).toBe(80);
  expect(onLayoutDone).toHaveBeenCalledTimes(1);
});

// The `info` row has a direction too, but expects no transform at all, which shows that the type
// decides whether the direction counts.
test.each([
  ['chevron', 'down', [{ rotate: '90deg' }]],
  ['arrow', 'left', [{ rotate: '-180deg' }]],
  ['info', 'left', undefined],
] as const)(
  'only arrows and chevrons rotate to the direction that is set (%s, %s)',
  async (type, direction, transform) => {
    await render(<Indicator_Deprecated type={type} direction={direction} />);
    expect(StyleSheet.flatten(screen.root?.props.style).transform).toEqual(transform);
  },
);
