import { createHash, randomBytes, randomUUID, type BinaryToTextEncoding } from 'node:crypto';

// The test runner has no device whose random numbers and digests this kit could ask for.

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

/** The client names its documents by their digest alone: this finds the text again. */
export const getDigestedText = (digest: string): string | undefined => digested.get(digest);

export { randomBytes as getRandomBytes, randomUUID };
