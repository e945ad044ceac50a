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
 * Returns the text that belongs to a digest. The API client identifies its GraphQL documents only
 * by their digests.
 */
export const getDigestedText = (digest: string): string | undefined => digested.get(digest);

export { randomBytes as getRandomBytes, randomUUID };
