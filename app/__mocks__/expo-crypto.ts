import { createHash, randomBytes, randomUUID, type BinaryToTextEncoding } from 'node:crypto';

// Replaces the package in tests, because its native functions exist only on a device.

export const CryptoDigestAlgorithm = { SHA256: 'sha256' };
export const CryptoEncoding = { BASE64: 'base64', HEX: 'hex' };

const digested = new Map<string, string>();

export const digestStringAsync = async (
  algorithm: string,
  text: string,
  { encoding = 'hex' }: { encoding?: BinaryToTextEncoding } = {},
): Promise<string> => {
  const digest = createHash(algorithm).update(text).digest(encoding);
  digested.set(digest, text);
  return digest;
};

/**
 * Returns the text that a digest was made from. API requests contain only the digest of their
 * GraphQL document, but tests need its text.
 */
export const getDigestedText = (digest: string): string | undefined => digested.get(digest);

export { randomBytes as getRandomBytes, randomUUID };
