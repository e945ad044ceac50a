const SERVICES = ['CLIENT_API', 'SECURE_API', 'BASE', 'WWW', 'STATIC', 'SSO', 'EVENTS'];

/**
 * Stops a release build if the service's address is missing or does not begin with `https`. Such an
 * app could not load any data.
 */
module.exports = function requireReleaseAddress(env = process.env) {
  const isSafe = (name) => /^https:\/\/[^/]/.test(env[name] ?? '');
  const services = SERVICES.map((service) => `EXPO_PUBLIC_${service}_URL`);
  const plain = services.find((name) => env[name] && !isSafe(name));
  if (!plain && (isSafe('EXPO_PUBLIC_SERVICE_ORIGIN') || services.every(isSafe))) return;
  const name = plain ?? 'EXPO_PUBLIC_SERVICE_ORIGIN';
  throw new Error(
    `A release for phones needs the service's address: set ${name} to one that begins with ` +
      '"https://". Android refuses any other. docs/release-for-android.md has all the steps.',
  );
};
