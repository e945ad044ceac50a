import { execFile } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { cp } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';
import { AndroidConfig } from 'expo/config-plugins';
import { dependencies } from '../../package.json';
import hosts from '../config/linkHosts.json';

const ROOT = path.resolve(__dirname, '../..');
const MAIN = 'android/app/src/main';
const CODE = `${MAIN}/java/com/velmor/money`;

/** The project that Android Studio gets, made from what is installed: updates of it may change it. */
let folder: string;
let manifest: AndroidConfig.Manifest.AndroidManifest;
const read = (file: string) => readFileSync(path.join(folder, file), 'utf8');

jest.setTimeout(300_000);

beforeAll(async () => {
  folder = mkdtempSync(path.join(tmpdir(), 'android-project-'));
  for (const entry of ['app', 'app.json', 'package.json']) {
    await cp(path.join(ROOT, entry), path.join(folder, entry), { recursive: true });
  }
  // The one kind of link that needs no rights on Windows.
  symlinkSync(path.join(ROOT, 'node_modules'), path.join(folder, 'node_modules'), 'junction');
  const expo = path.join(ROOT, 'node_modules/expo/bin/cli');
  await promisify(execFile)(process.execPath, [expo, 'prebuild', '-p', 'android', '--no-install'], {
    cwd: folder,
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  manifest = await AndroidConfig.Manifest.readAndroidManifestAsync(
    path.join(folder, MAIN, 'AndroidManifest.xml'),
  );
});

afterAll(() => rmSync(folder, { recursive: true, force: true }));

function activity(name: string) {
  const all = manifest.manifest.application?.[0]?.activity ?? [];
  const found = all.find(({ $ }) => $['android:name'] === name);
  const filters = (found?.['intent-filter'] ?? []).map((filter) => ({
    actions: filter.action?.map(({ $ }) => $['android:name']),
    isVerified: filter.$?.['android:autoVerify'] === 'true',
    data: (filter.data ?? []).map(({ $ }) => $),
  }));
  return { traits: found?.$, filters };
}

test('the app asks for these permissions and no others, whatever its packages would like', () => {
  const names = (text: string) =>
    [...text.matchAll(/<uses-permission\s[^>]*?android:name="([^"]+)"[^>]*>/g)].map(
      ([element, name = '']) => ({ name, isRemoved: element.includes('tools:node="remove"') }),
    );
  const ofPackages = Object.keys(dependencies).flatMap((name) => {
    const file = path.join(ROOT, 'node_modules', name, 'android/src/main/AndroidManifest.xml');
    try {
      return names(readFileSync(file, 'utf8'));
    } catch {
      return [];
    }
  });
  const own = names(read(`${MAIN}/AndroidManifest.xml`));
  const removed = own.filter(({ isRemoved }) => isRemoved).map(({ name }) => name);
  const asked = [...own, ...ofPackages].map(({ name }) => name);
  const left = new Set(asked.filter((name) => !removed.includes(name)));
  expect([...left].map((name) => name.replace('android.permission.', '')).sort()).toEqual([
    'ACCESS_NETWORK_STATE',
    'CAMERA',
    // Without it the kit that hides the app in the task switcher ends the app at its start.
    'DETECT_SCREEN_CAPTURE',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'RECEIVE_BOOT_COMPLETED',
    'USE_BIOMETRIC',
    'USE_FINGERPRINT',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
});

test('the icon brings the app back as it was left, with a bank’s window before it', () => {
  const [launcher] = activity('.BrowserLauncherActivity').filters;
  expect(launcher?.actions).toEqual(['android.intent.action.MAIN']);
  expect(read(`${CODE}/BrowserLauncherActivity.kt`)).toContain('MainActivity::class.java');
  const { traits, filters } = activity('.MainActivity');
  expect(traits).toMatchObject({ 'android:launchMode': 'singleTask', 'android:exported': 'true' });
  expect(filters.flatMap(({ actions }) => actions)).not.toContain('android.intent.action.MAIN');
  expect(read(`${CODE}/MainActivity.kt`)).toMatch(
    /fun invokeDefaultOnBackPressed\(\) \{\s+if \(Build\.VERSION\.SDK_INT <= Build\.VERSION_CODES\.CUR_DEVELOPMENT\) \{\s+if \(!moveTaskToBack\(false\)\)/,
  );
});

test('neither a keyboard nor larger or bold text restarts the app', () => {
  const changes = activity('.MainActivity').traits?.['android:configChanges']?.split('|');
  expect(changes).toEqual(
    expect.arrayContaining(['keyboard', 'navigation', 'fontScale', 'fontWeightAdjustment']),
  );
});

test('no package listens for screenshots, because Android would show a message about each', () => {
  expect(read(`${CODE}/MainActivity.kt`)).toMatch(
    /override fun registerScreenCaptureCallback\([^)]+\) = Unit\s[^]+override fun unregisterScreenCaptureCallback\([^)]+\) = Unit\s/,
  );
});

test('HTTP clients give up on an address or a connection that does not respond', () => {
  expect(read(`${CODE}/MainApplication.kt`)).toMatch(
    /setOkHttpClientFactory\([^@]+\.connectTimeout\(10, [^@]+\.pingInterval\(15, [^@]+@generated end[^\n]+\s+loadReactNative\(this\)/,
  );
});

test('the app claims the hosts that it can read links of, and of the sites one page', () => {
  const verified = activity('.MainActivity').filters.filter(({ isVerified }) => isVerified);
  const claimed = verified.flatMap(({ data }) => data);
  expect(new Set(claimed.map((part) => part['android:scheme']))).toEqual(new Set(['https']));
  const withPath = (path?: string) =>
    claimed.filter((part) => part['android:path'] === path).map((part) => part['android:host']);
  const { sites, ...whole } = hosts;
  expect(withPath('/activate')).toEqual(sites);
  expect(new Set(withPath())).toEqual(new Set(Object.values(whole).flat()));
  expect(claimed).toHaveLength([...sites, ...Object.values(whole).flat()].length);
});

test('a release has the version of app.json, all native code and no plain http', () => {
  const { expo } = jest.requireActual<typeof import('../../app.json')>('../../app.json');
  const gradle = read('android/app/build.gradle');
  expect(gradle).toMatch(new RegExp(`versionCode ${expo.android.versionCode}\\s`));
  expect(gradle).toContain(`versionName "${expo.version}"`);
  const properties = read('android/gradle.properties');
  expect(properties.match(/enableMinifyInReleaseBuilds=\w+/g)).toEqual([
    'enableMinifyInReleaseBuilds=false',
  ]);
  const application = manifest.manifest.application?.[0]?.$;
  expect(application).not.toHaveProperty('android:usesCleartextTraffic');
  expect(application?.['android:allowBackup']).toBe('false');
});

test('the page that draws documents lies where its web view looks for it', () => {
  const [, place] = /file:\/\/\/android_asset\/(.+)'/.exec(
    readFileSync(path.join(__dirname, 'pdf/Pdf.android.tsx'), 'utf8'),
  )!;
  expect(read(`${MAIN}/assets/${place}`)).toContain('window.showDocument = ');
});

describe('a bundle is refused that would leave a phone without an answer', () => {
  const SERVICES = ['CLIENT_API', 'SECURE_API', 'BASE', 'WWW', 'STATIC', 'SSO', 'EVENTS'];
  const all = Object.fromEntries(
    SERVICES.map((name) => [`EXPO_PUBLIC_${name}_URL`, 'https://api.test']),
  );
  const safe = { EXPO_PUBLIC_SERVICE_ORIGIN: 'https://money.test' };
  const unsafe = { EXPO_PUBLIC_SERVICE_ORIGIN: 'http://10.0.2.2:4000' };
  const { env } = process;
  afterEach(() => void (process.env = env));

  test.each<[string, Record<string, string>, { platform: string; dev: boolean }, string | null]>([
    ['a phone without an address', {}, { platform: 'android', dev: false }, 'SERVICE_ORIGIN'],
    ['a phone with plain http', unsafe, { platform: 'android', dev: false }, 'SERVICE_ORIGIN'],
    [
      'a phone with one plain address among safe ones',
      { ...safe, EXPO_PUBLIC_SSO_URL: 'http://sso.test' },
      { platform: 'android', dev: false },
      'SSO_URL',
    ],
    ['a phone with one address for all', safe, { platform: 'android', dev: false }, null],
    ['a phone with an address for each', all, { platform: 'android', dev: false }, null],
    ['development', {}, { platform: 'android', dev: true }, null],
    ['browsers', {}, { platform: 'web', dev: false }, null],
  ])('for %s', async (_, given, options, missing) => {
    const { transformer } = jest.requireActual('../../metro.config.js');
    const own = Object.entries(env).filter(([name]) => !name.startsWith('EXPO_PUBLIC_'));
    process.env = { ...Object.fromEntries(own), ...given } as NodeJS.ProcessEnv;
    const building = transformer.getTransformOptions([], options);
    if (missing) await expect(building).rejects.toThrow(`set EXPO_PUBLIC_${missing} to one`);
    else await expect(building).resolves.toHaveProperty('transform');
  });
});
