/*
 * Checks file uploads against a faked global `fetch` that plays both the signing service and the
 * storage. `fakeStorage` tells the requests apart by their URL, records them in two lists and
 * answers uploads with the given statuses. The tests compare these lists with the result, the
 * analytics events and the crash reports. The mocks and fakes are shared, so they are reset before
 * each test.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { crashReports } from '~/platform/crashReports/crashReports.fake';
import { localFiles } from '~/platform/localFiles/localFiles.fake';
import { uploadFilesToS3, type UploadFile } from './uploadFilesToS3';

jest.mock('~/analytics/trackEvent');

const csv: UploadFile = { format: 'csv', uri: 'file:///one.csv' };
const pdf: UploadFile = { format: 'pdf', uri: 'file:///two.pdf' };

interface Post {
  url: string;
  parts: [string, unknown][];
}

/**
 * Fakes the service, which permits every upload, and the storage, which responds to the uploads
 * with `statuses`.
 */
function fakeStorage(...statuses: number[]) {
  const signed: string[] = [];
  const posts: Post[] = [];
  globalThis.fetch = jest.fn(async (input: unknown, init?: RequestInit) => {
    const url = String(input);
    if (url.includes('sign-s3')) {
      signed.push(url);
      const fields = { policy: 'p', key: 'k', 'x-signature': 's' };
      const headers = { 'content-type': 'application/json' };
      return new Response(JSON.stringify({ url: 'https://storage.test/', fields }), { headers });
    }
    // The upload must not set headers itself, because `fetch` has to add the multipart content
    // type with the boundary it generates.
    expect(init?.headers).toBeUndefined();
    const form = init?.body as unknown as { _parts?: [string, unknown][] } & FormData;
    // React Native's `FormData` keeps its entries in `_parts`, while the standard one offers
    // `entries()`. Either way the order of the parts is kept.
    posts.push({ url, parts: form._parts ?? [...form.entries()] });
    // The post was recorded just above, so the first upload reads `statuses[0]`. Uploads beyond
    // the list succeed with 204.
    const status = statuses[posts.length - 1] ?? 204;
    // A `Response` with the status 204 must have a null body, or its constructor throws.
    return new Response(status === 204 ? null : 'too large', {
      status,
      headers: { Location: `https://storage.test/${posts.length}` },
    });
  }) as typeof fetch;
  return { signed, posts };
}

const getEvents = () => jest.mocked(trackEvent).mock.calls.map(([name]) => name);

beforeEach(() => {
  jest.mocked(trackEvent).mockClear();
  crashReports.reset();
  localFiles.reset();
});

test('all files are uploaded, and the result lists their URLs and new names in the same order', async () => {
  const { signed, posts } = fakeStorage();
  const { remoteUrls, uploadedFileNames } = await uploadFilesToS3('a&b', [csv, pdf]);
  expect(remoteUrls).toEqual(['https://storage.test/1', 'https://storage.test/2']);
  expect(uploadedFileNames).toEqual([
    expect.stringMatching(/^\d+-\d{1,6}\.csv$/),
    expect.stringMatching(/^\d+-\d{1,6}\.pdf$/),
  ]);
  // The `&` in the prefix has to arrive as `%26`, or it would start a new query parameter.
  expect(signed[0]).toMatch(/\/api\/sign-s3\?prefix=a%26b&filename=\d+-\d+\.csv$/);
  // The file must be the last part, because S3 ignores form fields that come after it.
  expect(posts[0]?.parts.map(([name]) => name)).toEqual(['policy', 'key', 'x-signature', 'file']);
  expect(localFiles.calls.map(({ args }) => args[0])).toEqual([
    { uri: csv.uri, name: 'sheet.csv', type: 'text/csv' },
    { uri: pdf.uri, name: 'image.pdf', type: 'multipart/form-data' },
  ]);
  expect(getEvents()).toEqual(['File upload Start', 'File upload Finish']);
});

test.each([200, 413])(
  'a response with the status %i stops the upload, because only 204 means that a file is stored',
  async (status) => {
    const { signed } = fakeStorage(status);
    await expect(uploadFilesToS3('applecard', [csv, pdf])).rejects.toThrow(
      'Upload failed. too large',
    );
    // The first file fails, so no permission is requested for the second one.
    expect(signed).toHaveLength(1);
    expect(getEvents()).toEqual(['File upload Start']);
    // The message comes from `post`, which sees the bad status, and the exception from the `catch`
    // in `uploadFilesToS3`.
    expect(crashReports.calls.map(({ method }) => method)).toEqual([
      'captureMessage',
      'captureException',
    ]);
  },
);

test('a canceled upload is left out of the result', async () => {
  fakeStorage();
  // The rejection is a plain object, not an `Error`, because a cancellation is recognized by its
  // `description` alone.
  localFiles.script({ toFormPart: () => Promise.reject({ description: 'cancelled' }) });
  expect(await uploadFilesToS3('applecard', [csv])).toEqual({
    remoteUrls: [],
    uploadedFileNames: [],
  });
  expect(getEvents()).toEqual(['File upload Start', 'File upload Finish']);
});

test('a refused or invalid upload permission throws an error', async () => {
  // The status is fine here, but the numeric `url` fails the schema in `getS3UploadUrl`.
  globalThis.fetch = jest.fn(async () => new Response('{"url":1}', { status: 200 })) as never;
  await expect(uploadFilesToS3('applecard', [csv])).rejects.toThrow('Invalid input');
  globalThis.fetch = jest.fn(async () => new Response('', { status: 403 })) as never;
  await expect(uploadFilesToS3('applecard', [csv])).rejects.toMatchObject({ statusCode: 403 });
  // Permission errors arise outside the `try` in `uploadFilesToS3`, so they reach the caller
  // without a crash report.
  expect(crashReports.calls).toEqual([]);
});
