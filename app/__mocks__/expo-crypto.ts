import { createHash, randomBytes, randomUUID, type BinaryToTextEncoding } from 'node:crypto';

// The test runner has no device whose random numbers and digests this kit could ask for.

export const CryptoDigestAlgorithm = { SHA256: 'sha256' };
export const CryptoEncoding = { BASE64: 'base64', HEX: 'hex' };

export const digestStringAsync = async (
  algorithm: string,
  text: string,
  { encoding = 'hex' }: { encoding?: BinaryToTextEncoding } = {},
): Promise<string> => createHash(algorithm).update(text).digest(encoding);

export { randomBytes as getRandomBytes, randomUUID };
