import { ErrorBoundary } from '~/navigation/frames/errors/ErrorBoundary';
import { PRODUCT_TO_LABEL_MAP } from '~/models/accounts/PRODUCT_TO_LABEL_MAP';
import { AppleCardImportError } from './AppleCardImportError';
import { AppleCardImportInProgress } from './AppleCardImportInProgress';
import { AppleCardImportTransactionsList } from './AppleCardImportTransactionsList';
import type { ImportParams } from './AppleCardParams';
import { openAppleWallet } from './openAppleWallet';
import { useStatementImport } from './useStatementImport';

interface Props extends Pick<ImportParams, 'fileUri' | 'product'> {
  goBack: () => void;
}

/** Imports the statement that the user chose, and shows the result. */
export function AppleCardImport({ fileUri, product, goBack }: Props) {
  const { error, statement, retry } = useStatementImport(fileUri, product);
  if (error) {
    return (
      <AppleCardImportError
        error={error}
        onRetry={retry}
        onChooseAnother={() => void openAppleWallet(product)}
        onLeave={goBack}
      />
    );
  }
  if (!statement) return <AppleCardImportInProgress productLabel={PRODUCT_TO_LABEL_MAP[product]} />;
  return (
    // If the list fails to load, the error boundary lets the user reload only the list. The import
    // itself is already done.
    <ErrorBoundary>
      <AppleCardImportTransactionsList {...statement} product={product} goBack={goBack} />
    </ErrorBoundary>
  );
}
