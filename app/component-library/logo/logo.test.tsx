/*
 * Tests the logos of companies and banks through their rendered output: labels, letters,
 * background colors, loading states and SVG downloads. The pictures' loading state and the parsed
 * SVGs live in module-level caches that outlast a single render. The URLs in the later tests
 * therefore matter, and so does the order of the steps within them.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { lightModeTheme } from '../theme/lightModeTheme';
import { InstitutionLogo } from './InstitutionLogo';
import { ServiceLogo, type ServiceLogoProps } from './ServiceLogo';
import { ServiceLogoUI, type ServiceLogoUIProps } from './ServiceLogoUI';

/**
 * Merges nested style arrays into one object, so that a single property can be compared.
 */
const styleOf = (element: { props: Record<string, unknown> }) =>
  StyleSheet.flatten(element.props['style'] as ViewStyle) as ViewStyle;

/**
 * Without a picture, the logo falls back to the letter, which the first table checks.
 */
const service = { id: 's', name: 'Juniper', square_logo: null };
const subscription = {
  id: 'c',
  custom_name: 'Power bill',
  service: { ...service },
  colors: { base: '#8A5A00' },
};

// The columns are the end of the test's title, the props, the expected label and the expected
// letter. In the last row, the label changes but the letter still comes from the company's name.
test.each<[string, ServiceLogoProps, string, string]>([
  ['the name of its company', { service }, 'Juniper logo', 'J'],
  ['the name that the user gave the recurring charge', { subscription }, 'Power bill logo', 'P'],
  [
    'the name of the company if the recurring charge has no name of its own',
    { subscription: { ...subscription, custom_name: '' } },
    'Juniper logo',
    'J',
  ],
  ['the label that its caller sets', { service, accessibilityLabel: 'Mine' }, 'Mine', 'J'],
])('a logo is labeled with %s', async (_, props, label, letter) => {
  await render(<ServiceLogo {...props} />);
  expect(screen.getByLabelText(label)).toHaveTextContent(letter);
});

test('a logo renders nothing if it has no company, or if `hideFallback` is set and it has no picture', async () => {
  await render(<ServiceLogo />);
  expect(screen.toJSON()).toBeNull();
  // A paycheck normally shows an icon, but `hideFallback` without a URL is checked first and wins.
  await render(<ServiceLogoUI name="Juniper" isPayroll hideFallback />);
  expect(screen.toJSON()).toBeNull();
});

const color = lightModeTheme.color;
// In the first row, the alpha value is dropped and 10, 20 and 30 become 0A, 14 and 1E. The second
// row passes a URL as well, to show that a paycheck ignores the picture.
test.each<[string, ServiceLogoUIProps, string]>([
  [
    'opaque, even if the color of the logo is translucent',
    { serviceColor: 'rgba(10, 20, 30, 0.5)' },
    '#0A141E',
  ],
  [
    'the color for success if the logo belongs to a paycheck',
    { isPayroll: true, logoURL: 'a.png' },
    color('qz-color-fill-semantic-success'),
  ],
  [
    'the color of disabled elements if the logo belongs to an inactive paycheck',
    { isPayroll: true, isInactive: true },
    color('qz-color-fill-disabled'),
  ],
  [
    'transparent if the logo has a picture',
    { logoURL: 'https://a.test/b.png' },
    color('transparent'),
  ],
])('the background of a logo is %s', async (_, props, background) => {
  await render(<ServiceLogoUI accessibilityLabel="it" name="x" {...props} />);
  expect(styleOf(screen.getByLabelText('it')).backgroundColor).toBe(background);
});

test('a logo shows a letter until its picture has loaded, and keeps the letter if loading fails', async () => {
  const logo = (logoURL: string) => <ServiceLogoUI name="juniper" logoURL={logoURL} />;
  // The letter may sit in elements that are hidden from accessibility, which queries can be set to
  // skip.
  const hidden = { includeHiddenElements: true };
  const fire = async (event: 'onLoad' | 'onError') => {
    // Looks up the image anew for each event, because a new URL mounts a new one.
    const [picture] = screen.root!.queryAll(({ type }) => type === 'Image');
    await fireEvent(picture!, event);
  };
  const { rerender } = await render(logo('https://a.test/one.png'));
  expect(screen.getByText('J', hidden)).toBeTruthy();
  await fire('onLoad');
  expect(screen.queryByText('J', hidden)).toBeNull();

  // The new URL is also the `key` of `LogoPicture`, so the loading state starts afresh.
  await rerender(logo('https://a.test/two.png'));
  await fire('onError');
  expect(screen.getByText('J', hidden)).toBeTruthy();
  // The first URL was remembered when it loaded, so its picture returns without the letter and
  // without another `onLoad`.
  await rerender(logo('https://a.test/one.png'));
  expect(screen.queryByText('J', hidden)).toBeNull();
});

test('rows that show the same SVG logo download it only once, even if an earlier download failed', async () => {
  const markup = '<svg viewBox="0 0 8 8"><path d="M0 0h8"/></svg>';
  const answer = { ok: true, status: 200, text: () => Promise.resolve(markup) };
  // The first request fails with status 500, and later ones receive the markup.
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValueOnce({ ok: false, status: 500 } as Response)
    .mockResolvedValue(answer as Response);
  const institution = {
    icon_url: 'https://a.test/static/logos/aldergate.svg',
    light_color: null,
    primary_color: 'green600',
    short_name: 'Aldergate',
  };
  const rows = ['a', 'b', 'c'].map((key) => (
    <InstitutionLogo key={key} institution={institution} />
  ));
  // Uses up the failed answer. The failure is not cached, so the rows below can try again.
  const first = await render(<InstitutionLogo institution={institution} />);
  await waitFor(() => expect(fetch).toHaveBeenCalledTimes(1));
  await first.unmount();
  await render(<>{rows}</>);
  // The path data appears in the tree only after the SVG has been fetched, parsed and drawn.
  await waitFor(() => expect(JSON.stringify(screen.toJSON())).toContain('M0 0h8'));
  // One failed request plus one that the three rows share.
  expect(fetch).toHaveBeenCalledTimes(2);
  expect(screen.getAllByLabelText('Aldergate logo')).toHaveLength(3);
});
