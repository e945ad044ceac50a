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

/**
 * The folder of the Android project that these tests check. Expo generates the project from the
 * installed packages, so a package update may break it.
 */
let folder: string;
let manifest: AndroidConfig.Manifest.AndroidManifest;
const read = (file: string) => readFileSync(path.join(folder, file), 'utf8');

jest.setTimeout(300_000);

beforeAll(async () => {
  folder = mkdtempSync(path.join(tmpdir(), 'android-project-'));
  for (const entry of ['app', 'app.json', 'package.json']) {
    await cp(path.join(ROOT, entry), path.join(folder, entry), { recursive: true });
  }
  // A junction is the only type of folder link that needs no special rights on Windows.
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

test('the app asks only for the listed permissions, whatever its packages declare', () => {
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
    // `expo-screen-capture` needs this permission. Without it, the app would crash at startup.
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

test('the launcher icon returns to the running app, with an open bank page still in front', () => {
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

test('connecting a keyboard or changing the size or weight of text does not restart the app', () => {
  const changes = activity('.MainActivity').traits?.['android:configChanges']?.split('|');
  expect(changes).toEqual(
    expect.arrayContaining(['keyboard', 'navigation', 'fontScale', 'fontWeightAdjustment']),
  );
});

test('no package can listen for screenshots, because Android would tell the user about each screenshot', () => {
  expect(read(`${CODE}/MainActivity.kt`)).toMatch(
    /override fun registerScreenCaptureCallback\([^)]+\) = Unit\s[^]+override fun unregisterScreenCaptureCallback\([^)]+\) = Unit\s/,
  );
});

test('HTTP clients give up on an address or a connection that does not respond', () => {
  expect(read(`${CODE}/MainApplication.kt`)).toMatch(
    /setOkHttpClientFactory\([^@]+\.connectTimeout\(10, [^@]+\.pingInterval\(15, [^@]+@generated end[^\n]+\s+loadReactNative\(this\)/,
  );
});

test('the app opens all links to its own hosts, but only `/activate` of the public websites', () => {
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

test('a release build has the version from app.json, keeps all native code and blocks plain HTTP', () => {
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

test('CMake shortens the paths of compiled files, because Windows limits their length', () => {
  expect(read('android/gradle.properties')).toMatch(/^expo\.android\.cmakeObjectPathMax=0$/m);
});

test('the page that renders PDFs is in the folder from which its web view loads it', () => {
  const [, place] = /file:\/\/\/android_asset\/(.+)'/.exec(
    readFileSync(path.join(__dirname, 'pdf/Pdf.android.tsx'), 'utf8'),
  )!;
  expect(read(`${MAIN}/assets/${place}`)).toContain('window.showDocument = ');
});

describe('the build checks the addresses of the services', () => {
  const SERVICES = ['CLIENT_API', 'SECURE_API', 'BASE', 'WWW', 'STATIC', 'SSO', 'EVENTS'];
  const all = Object.fromEntries(
    SERVICES.map((name) => [`EXPO_PUBLIC_${name}_URL`, 'https://api.test']),
  );
  const safe = { EXPO_PUBLIC_SERVICE_ORIGIN: 'https://money.test' };
  const unsafe = { EXPO_PUBLIC_SERVICE_ORIGIN: 'http://10.0.2.2:4000' };
  const { env } = process;
  afterEach(() => void (process.env = env));

  test.each<[string, Record<string, string>, { platform: string; dev: boolean }, string | null]>([
    [
      'a release for phones fails without an address',
      {},
      { platform: 'android', dev: false },
      'SERVICE_ORIGIN',
    ],
    [
      'a release for phones fails with a plain HTTP address',
      unsafe,
      { platform: 'android', dev: false },
      'SERVICE_ORIGIN',
    ],
    [
      'a release for phones fails with one plain HTTP address among secure ones',
      { ...safe, EXPO_PUBLIC_SSO_URL: 'http://sso.test' },
      { platform: 'android', dev: false },
      'SSO_URL',
    ],
    [
      'a release for phones succeeds with one secure address for all services',
      safe,
      { platform: 'android', dev: false },
      null,
    ],
    [
      'a release for phones succeeds with a secure address for each service',
      all,
      { platform: 'android', dev: false },
      null,
    ],
    [
      'a development build succeeds without an address',
      {},
      { platform: 'android', dev: true },
      null,
    ],
    ['a build for browsers succeeds without an address', {}, { platform: 'web', dev: false }, null],
  ])('service addresses of a build: %s', async (_, given, options, missing) => {
    const { transformer } = jest.requireActual('../../metro.config.js');
    const own = Object.entries(env).filter(([name]) => !name.startsWith('EXPO_PUBLIC_'));
    process.env = { ...Object.fromEntries(own), ...given } as NodeJS.ProcessEnv;
    const building = transformer.getTransformOptions([], options);
    if (missing) await expect(building).rejects.toThrow(`set EXPO_PUBLIC_${missing} to one`);
    else await expect(building).resolves.toHaveProperty('transform');
  });
});
