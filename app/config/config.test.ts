/*
 * Checks how addresses follow from the page's origin, and how a switch changes the shared
 * environment. The expected addresses require that the build variables define no origin or service
 * address.
 */
import { getConfig } from './getConfig';
import { getCurrentEnvironment } from './getCurrentEnvironment';
import { getStaticUrl } from './getStaticUrl';
import { switchEnvironments } from './switchEnvironments';

const setOrigin = (origin: string | undefined): void => {
  // `configurable` lets later calls define the property again; without it, the second call would
  // throw. An undefined origin leaves `location` undefined, as in React Native.
  Object.defineProperty(globalThis, 'location', {
    configurable: true,
    value: origin && { origin },
  });
};

afterEach(() => setOrigin(undefined));

test.each([
  ['https://money.test', 'https://money.test/client-api'],
  ['null', 'http://10.0.2.2:4000/client-api'],
  [undefined, 'http://10.0.2.2:4000/client-api'],
])('with the origin %p, the client API has the address %p', (origin, address) => {
  setOrigin(origin);
  expect(getConfig('baseClientApiUrl')).toBe(address);
});

test.each([
  ['https://a.test/b.png', 'https://a.test/b.png'],
  ['logos/a.svg', 'https://money.test/static/logos/a.svg'],
  ['/logos/a.svg', 'https://money.test/static/logos/a.svg'],
])('the static address of %p is %p', (path, address) => {
  setOrigin('https://money.test');
  expect(getStaticUrl(path)).toBe(address);
});

test('switching the environment keeps the keychain key, and ignores an unknown environment', () => {
  const keychainKey = getConfig('keychainKey');
  switchEnvironments('staging');
  // Comes after the valid switch, to show that an unknown name leaves `staging` in place.
  switchEnvironments('nowhere');
  expect(getCurrentEnvironment()).toBe('staging');
  expect(getConfig('keychainKey')).toBe(keychainKey);
});
