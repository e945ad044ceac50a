/*
 * Uploads a statement file, imports it into the product's account, and reports the outcome as
 * `error` or `statement`. While both are null, the work is still going on. The two steps fail
 * separately: a failed upload gives `UPLOAD_ERROR`, and a failed import is translated by
 * `describeImportFailure`. The name of the uploaded file is kept between attempts, so that `retry`
 * can skip the upload if only the import failed.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { trackPlaidEvent } from '~/analytics/trackPlaidEvent';
import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { PRODUCT_TO_LABEL_MAP } from '~/models/accounts/PRODUCT_TO_LABEL_MAP';
import { createAccountForProduct } from '~/mutations/accounts/createAccountForProduct';
import { importAppleCardTransactions } from '~/mutations/accounts/importAppleCardTransactions';
import { uploadFilesToS3 } from '~/mutations/uploads/uploadFilesToS3';
import { logger } from '~/utilities/logger/logger';
import { describeImportFailure } from './describeImportFailure';
import type { ImportError } from './ImportError';
import { UPLOAD_ERROR } from './UPLOAD_ERROR';

interface ImportedStatement {
  importId: string;
  /** The first day of the statement's month, as an ISO date. */
  statementMonth: string;
}

async function upload(fileUri: string | undefined, label: string): Promise<string> {
  // Throwing inside the async function turns a missing file into a rejected promise, so `start`
  // handles it like any other failed upload.
  if (!fileUri) throw new Error(`No file uri found in ${label} Upload screen`);
  const file = { format: 'csv', uri: fileUri } as const;
  const { uploadedFileNames } = await uploadFilesToS3('applecard', [file]);
  const [name] = uploadedFileNames;
  // An empty list of names means that nothing was uploaded, so there is no file to import.
  if (!name) throw new Error('The upload was cancelled');
  return name;
}

async function importInto(
  product: AppleProduct,
  fileId: string,
  overwriteExisting: boolean,
): Promise<ImportedStatement> {
  const account = await createAccountForProduct(product);
  if (!account?.id) throw new Error('There is no account to import into');
  const { data } = await importAppleCardTransactions({
    accountId: account.id,
    fileId,
    overwriteExisting,
  });
  const { importId, statementMonth } = data?.importAppleCardTransactions ?? {};
  // Both values are required, because an incomplete answer would otherwise leave the screen with
  // neither a usable statement nor an error.
  if (!importId || !statementMonth) throw new Error('The answer names no import');
  return { importId, statementMonth };
}

/** Uploads the file and imports its transactions as soon as the screen opens. */
export function useStatementImport(fileUri: string | undefined, product: AppleProduct) {
  const label = PRODUCT_TO_LABEL_MAP[product];
  const [error, setError] = useState<ImportError | null>(null);
  const [statement, setStatement] = useState<ImportedStatement | null>(null);
  // A ref is enough, because nothing on screen depends on the name.
  const uploadedName = useRef<string | null>(null);

  const importFile = async (fileId: string, overwriteExisting: boolean): Promise<void> => {
    try {
      const imported = await importInto(product, fileId, overwriteExisting);
      trackPlaidEvent(`${label} Import Transactions Successful`);
      setStatement(imported);
    } catch (cause) {
      const failure = describeImportFailure(cause);
      trackPlaidEvent(`${label} ${failure.event}`);
      if (failure.log) logger.error(`${failure.log} ${label}`, { error: cause });
      setError(failure.error);
    }
  };

  // The second callback of `then` sees only a rejected upload. Errors of the import are caught in
  // `importFile`, so they are not reported as upload errors too.
  const start = (): Promise<void> =>
    upload(fileUri, label).then(
      (name) => {
        // Stored before the import begins, so that a retry finds the name if the import fails.
        uploadedName.current = name;
        return importFile(name, false);
      },
      (cause: unknown) => {
        trackPlaidEvent(`${label} Upload Transactions Failed`);
        logger.error(`${label} S3 Upload error`, { error: cause });
        setError(UPLOAD_ERROR);
      },
    );

  // As an effect event, this reads the current props without being a dependency, so the effect
  // below can keep its empty list and does not upload again on later renders.
  const open = useEffectEvent(() => {
    trackPlaidEvent(`${label} Import Transactions Opened`);
    void start();
  });
  useEffect(() => open(), []);

  const retry = (): void => {
    setError(null);
    const fileId = uploadedName.current;
    // `error` still holds the failure from this render, although `setError(null)` was just called.
    // If the statement was imported before, `retryOverwriting` is true, and the same file is sent
    // again with permission to replace. Other import errors send it again without.
    if (!fileId || error?.stage === 'upload-to-s3') void start();
    else void importFile(fileId, error?.retryOverwriting ?? false);
  };
  return { error, statement, retry };
}
