import { object, record, string, type infer as Infer } from 'zod/mini';
import { apiFetch } from '~/api/apiFetch';
import { withErrorHandling } from '~/api/withErrorHandling';
import { getApiUrl } from '~/config/getApiUrl';
import { getCarvolinHttpHeaders } from '~/sso/getCarvolinHttpHeaders';

const SIGNED_UPLOAD = object({
  /**
   * The address that receives the file. The app sends a form with all `fields`, followed by the
   * file.
   */
  url: string(),
  fields: record(string(), string()),
});

/** Requests a presigned URL for the upload of one file. Throws if the service refuses. */
export async function getS3UploadUrl(
  prefix: string,
  filename: string,
): Promise<Infer<typeof SIGNED_UPLOAD>> {
  const query = `prefix=${encodeURIComponent(prefix)}&filename=${encodeURIComponent(filename)}`;
  const response = await withErrorHandling(
    apiFetch(getApiUrl(`api/sign-s3?${query}`), {
      headers: { Accept: 'application/json', ...getCarvolinHttpHeaders() },
    }),
  );
  return SIGNED_UPLOAD.parse(await response.json());
}
