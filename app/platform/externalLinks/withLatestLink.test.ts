/*
 * Runs the config plugin on the `MainActivity.kt` of Expo's own project template and checks the
 * Kotlin that comes out. It calls the mod directly with the file's text, so no Android project has
 * to be generated first.
 */
import { execFileSync } from 'node:child_process';
import type { AndroidConfig, ExportedConfigWithProps } from 'expo/config-plugins';
import withLatestLink from './withLatestLink';

type File = AndroidConfig.Paths.ApplicationProjectFile;

const TEMPLATE = [
  require.resolve('expo/template.tgz'),
  'package/android/app/src/main/java/com/helloworld/MainActivity.kt',
];

async function generate(contents: string): Promise<string> {
  // The plugin itself changes no code. It registers a function under `mods.android.mainActivity`,
  // and the text changes when that function runs.
  const { mods } = withLatestLink({ name: 'App', slug: 'app' }) as ExportedConfigWithProps;
  const config = { modRequest: {}, modResults: { contents } } as ExportedConfigWithProps<File>;
  return (await mods!.android!.mainActivity!(config)).modResults.contents;
}

test('the generated Android code stores the latest link that opened the app', async () => {
  const template = execFileSync('tar', ['-xzOf', ...TEMPLATE], { encoding: 'utf8' });
  const activity = await generate(template);
  expect(activity).toMatch(/fun onNewIntent\(intent: Intent\) \{\s+setIntent\(intent\)/);
  // `[^]+` also matches line breaks, so this checks the order: the intent must be replaced before
  // `super.onCreate` runs.
  expect(activity).toMatch(/intent = Intent\(Intent\.ACTION_MAIN\)[^]+super\.onCreate\(null\)/);
  // Generating the project again does not add the lines twice.
  expect(await generate(activity)).toBe(activity);

  // Removes the line to which the last addition is anchored. A template that has changed must stop
  // the build, not silently lose the addition.
  const changed = template.replace('super.onCreate(null)', 'super.onCreate(savedInstanceState)');
  await expect(generate(changed)).rejects.toThrow('Failed to match');
});
