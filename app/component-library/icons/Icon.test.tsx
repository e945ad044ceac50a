/*
 * Tests how `Icon` handles unknown names and when it adds an accessible wrapper around its SVG.
 * Each test renders through `scene`, which supplies the theme, and a log sink collects the entries
 * that the logger receives.
 */
import { render } from '@testing-library/react-native';
import { ThemeProvider } from '~/component-library/theme/ThemeProvider';
import { getTheme } from '~/component-library/theme/getTheme';
import { addLogSink, type LogEntry } from '~/utilities/logger/logger';
import { Icon, type IconProps } from './Icon';

/**
 * Created once, so that a rerender passes the same theme object. `Icon` memoizes its drawing by
 * theme, name and color, and a new theme would make it look up and log the name again.
 */
const light = getTheme({ colorScheme: 'light' });
const dark = getTheme({ colorScheme: 'dark' });

const scene = (props: IconProps, theme = light) => (
  <ThemeProvider theme={theme}>
    <Icon {...props} />
  </ThemeProvider>
);

const draw = async (props: IconProps) => JSON.stringify((await render(scene(props))).toJSON());

let log: LogEntry[];
let removeSink: () => void;
beforeEach(() => {
  log = [];
  removeSink = addLogSink((entry) => log.push(entry));
});
// Removes the sink, or entries of later tests would still reach it.
afterEach(() => removeSink());

// `constructor` is in the list because every plain object inherits that property: a lookup that
// did not check for own keys would find it.
test.each(['noSuchIcon', 'constructor', '', undefined, null])(
  'the unknown icon name %p shows the uncategorized icon and is logged once per theme',
  async (name) => {
    const view = await render(scene({ name }));
    await view.rerender(scene({ name }));
    // Renders a second icon, but with a known name, so it adds nothing to the log.
    expect(JSON.stringify(view.toJSON())).toBe(await draw({ name: 'uncategorized' }));
    expect(log).toHaveLength(1);
    expect(log[0]).toMatchObject({
      level: 'error',
      message: 'Icon: Unknown name',
      context: { name, error: new Error(`Icon tried to render unknown icon: ${name}`) },
    });

    await view.rerender(scene({ name }, dark));
    expect(log).toHaveLength(2);
  },
);

// The last column holds the props expected on the wrapper. Null means that the SVG itself must be
// the root.
test.each<[string, Partial<IconProps>, object | null]>([
  [
    'an icon without layout and accessibility properties renders only its SVG',
    { size: 12, color: 'gray300' },
    null,
  ],
  [
    'an icon with layout properties but no label is hidden from screen readers',
    { mr: 1 },
    { accessible: false, accessibilityElementsHidden: true },
  ],
  [
    'a hint alone does not make an icon accessible',
    { accessibilityHint: 'Opens' },
    { accessible: false, accessibilityHint: 'Opens' },
  ],
  [
    'an icon with a label is an accessible image',
    { accessibilityLabel: 'Close' },
    { accessible: true, accessibilityElementsHidden: false, accessibilityRole: 'image' },
  ],
  [
    'a caller can hide a labeled icon from screen readers',
    { accessibilityLabel: 'Close', accessible: false },
    { accessible: false },
  ],
])('the accessibility of an icon: %s', async (_case, props, wrapper) => {
  const { root } = await render(scene({ name: 'close', ...props }));
  if (wrapper) {
    expect(root?.type).toBe('View');
    expect(root?.props).toMatchObject(wrapper);
  } else {
    expect(root?.type).toMatch(/^RNSVGSvgView/);
    expect(root?.props).toMatchObject({ bbWidth: 12, bbHeight: 12 });
  }
});
