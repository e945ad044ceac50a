import { render } from '@testing-library/react-native';
import { ThemeProvider } from '~/component-library/theme/ThemeProvider';
import { getTheme } from '~/component-library/theme/getTheme';
import { addLogSink, type LogEntry } from '~/utilities/logger/logger';
import { Icon, type IconProps } from './Icon';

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
afterEach(() => removeSink());

test.each(['noSuchIcon', 'constructor', '', undefined, null])(
  'the unknown name %p is drawn as uncategorized and logged once for each theme',
  async (name) => {
    const view = await render(scene({ name }));
    await view.rerender(scene({ name }));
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

test.each<[string, Partial<IconProps>, object | null]>([
  ['bare', { size: 12, color: 'gray300' }, null],
  ['with layout', { mr: 1 }, { accessible: false, accessibilityElementsHidden: true }],
  [
    'with a hint',
    { accessibilityHint: 'Opens' },
    { accessible: false, accessibilityHint: 'Opens' },
  ],
  [
    'with a label',
    { accessibilityLabel: 'Close' },
    { accessible: true, accessibilityElementsHidden: false, accessibilityRole: 'image' },
  ],
  [
    'with the caller overruling',
    { accessibilityLabel: 'Close', accessible: false },
    { accessible: false },
  ],
])('%s', async (_case, props, wrapper) => {
  const { root } = await render(scene({ name: 'close', ...props }));
  if (wrapper) {
    expect(root?.type).toBe('View');
    expect(root?.props).toMatchObject(wrapper);
  } else {
    expect(root?.type).toMatch(/^RNSVGSvgView/);
    expect(root?.props).toMatchObject({ bbWidth: 12, bbHeight: 12 });
  }
});
