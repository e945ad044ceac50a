/*
 * Accepts file uploads in two steps. `signForm` gives a logged-in user a form whose policy fixes
 * the key, owner, file name, format and expiry. `receiveFile` takes that form together with the
 * file, checks the signature before it relies on the policy, then checks the size and content and
 * stores the file. The upload request needs no session, because the owner comes from the signed
 * policy.
 */
import { randomUUID } from 'node:crypto';
import { isSignedBy, sign } from '../../auth/secrets.ts';
import { unauthorized } from '../../auth/unauthorized.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { textField } from '../../support/textField.ts';

/**
 * A file of exactly this size, 15,728,640 bytes, is still accepted.
 */
const MAX_BYTES = 15 * 1024 * 1024;
const FORM_LIFETIME_MS = 10 * 60 * 1000;

type Format = 'jpg' | 'pdf' | 'csv';

const startsWith = (content: Buffer, ...bytes: number[]) =>
  content.subarray(0, bytes.length).equals(Buffer.from(bytes));

// Checks the content, because the app sends photos and PDFs with the same content type.
const isOfFormat: Record<Format, (content: Buffer) => boolean> = {
  // Accepts PNG files, too. Photo pickers may return them, and the app names every photo "jpg".
  jpg: (content) =>
    startsWith(content, 0xff, 0xd8, 0xff) || startsWith(content, 0x89, 0x50, 0x4e, 0x47),
  // Looks for the marker in the first 1024 bytes, so a PDF may have a few bytes before its header.
  pdf: (content) => content.subarray(0, 1024).includes('%PDF-'),
  // Text in UTF-8 has no zero bytes, while binary files usually do. A CSV file in UTF-16 is
  // refused, because its ASCII characters contain zero bytes.
  csv: (content) => !content.includes(0),
};

/**
 * Travels through the client as base64url JSON between the two requests. The signature covers that
 * exact text, so changing any field invalidates the form.
 */
interface Policy {
  key: string;
  userId: string;
  fileName: string;
  format: Format;
  expiresAt: number;
}

function signForm({ service, identity, query, origin }: RestRequest): Answer {
  const prefix = query.get('prefix') ?? '';
  const fileName = query.get('filename') ?? '';
  // The extension decides the format: `1-2.csv` gives `csv`, while a name with a slash or another
  // extension gives undefined and is refused below.
  const format = /^\d+-\d+\.(jpg|pdf|csv)$/.exec(fileName)?.[1] as Format | undefined;
  if (!identity.userId) {
    return unauthorized;
  }
  if (!format || !/^[A-Za-z]{1,40}$/.test(prefix)) {
    return { status: 422, json: { status: 'error', message: 'File name is invalid' } };
  }
  // The random part gives each form its own key, even if two forms have the same prefix and file
  // name.
  const content: Policy = {
    key: `${prefix}/${randomUUID()}/${fileName}`,
    userId: identity.userId,
    fileName,
    format,
    expiresAt: Date.now() + FORM_LIFETIME_MS,
  };
  const policy = Buffer.from(JSON.stringify(content)).toString('base64url');
  // `receiveFile` must check the signature over the same text, including `upload:`.
  const fields = { key: content.key, policy, signature: sign(service.db, `upload:${policy}`) };
  return { json: { url: `${origin}/uploads`, fields } };
}

const refuse = (status: number, body: string): Answer => ({
  status,
  headers: { 'content-type': 'text/plain; charset=utf-8' },
  body,
});

async function receiveFile({ service, headers, body, origin }: RestRequest): Promise<Answer> {
  // `Response` parses the multipart body. It needs the original content type, which contains the
  // boundary between the parts. A body that cannot be parsed becomes null and is answered with
  // 400.
  const form = await new Response(new Uint8Array(body), {
    headers: { 'content-type': headers['content-type'] ?? '' },
  })
    .formData()
    .catch(() => null);
  if (!form) return refuse(400, 'The upload could not be read');
  const fields = Object.fromEntries([...form].filter(([, value]) => typeof value === 'string'));
  const policyText = textField(fields, 'policy');
  // Must come before the policy is parsed, because the code below uses its fields without checking
  // their types.
  if (!isSignedBy(service.db, `upload:${policyText}`, textField(fields, 'signature'))) {
    return refuse(403, 'The upload is not signed');
  }
  const policy = JSON.parse(Buffer.from(policyText, 'base64url').toString()) as Policy;
  if (policy.expiresAt < Date.now() || policy.key !== fields['key']) {
    return refuse(403, 'The upload form has expired');
  }
  const files = form.getAll('file');
  const file = files[0];
  if (files.length !== 1 || !file || typeof file === 'string') {
    return refuse(400, 'Exactly one file is expected');
  }
  if (file.size > MAX_BYTES)
    return refuse(413, 'Your proposed upload exceeds the maximum allowed size');
  const content = Buffer.from(await file.arrayBuffer());
  // An empty CSV file passes this check. The import that reads the file reports the problem.
  if (!isOfFormat[policy.format](content)) {
    return refuse(415, `This is not a ${policy.format} file`);
  }
  // The key is the primary key, so a second upload with the same form inserts nothing and
  // `changes` is 0. A refused upload does not use up the form, because nothing is stored before
  // this point.
  const { changes } = service.db
    .prepare(
      `INSERT OR IGNORE INTO uploads (key, user_id, file_name, content, created_at)
       VALUES (?, ?, ?, ?, ?)`,
    )
    .run(policy.key, policy.userId, policy.fileName, content, Date.now());
  if (changes === 0) return refuse(403, 'The upload form was already used');
  return { status: 204, headers: { location: `${origin}/uploads/${policy.key}` } };
}

const routes: Route[] = [
  { method: 'GET', path: '/client-api/api/sign-s3', handler: signForm },
  { method: 'POST', path: '/uploads', handler: receiveFile },
];

export default routes;
