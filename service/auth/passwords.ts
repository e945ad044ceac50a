import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

const KEY_LENGTH = 32;
const COST = { N: 16_384, r: 8, p: 1 };

const join = (salt: Buffer, key: Buffer) =>
  `scrypt$${salt.toString('base64url')}$${key.toString('base64url')}`;

export function digestPassword(password: string): string {
  const salt = randomBytes(16);
  return join(salt, scryptSync(password.normalize('NFKC'), salt, KEY_LENGTH, COST));
}

// A random hash to check the password against if the user does not exist. Without this check, a
// faster response would reveal that there is no such user.
const NOBODY = join(randomBytes(16), randomBytes(KEY_LENGTH));

export function passwordMatches(password: string, digest: string | null): boolean {
  const [, salt = '', key = ''] = (digest ?? NOBODY).split('$');
  const expected = Buffer.from(key, 'base64url');
  const actual = scryptSync(
    password.normalize('NFKC'),
    Buffer.from(salt, 'base64url'),
    KEY_LENGTH,
    COST,
  );
  return timingSafeEqual(actual, expected) && digest !== null;
}
