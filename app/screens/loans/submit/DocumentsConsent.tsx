/*
 * Draws the checkbox with which the user signs the loan documents, including a link to each of
 * them. It keeps no state: the parent supplies `isChecked` and learns of changes through
 * `onChange`, and pressed links go to `onOpenLink`.
 */
import { Checkbox } from '~/component-library';
import { URLS } from '~/config/URLS';
import type { LoanLink } from '../LoanLink';

interface Props {
  state: string;
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
  onOpenLink: (link: LoanLink) => void;
}

/**
 * The address is a key of `URLS` rather than a URL, so the compiler rejects a misspelled one.
 */
type Document = [label: string, address: keyof typeof URLS, filename: string];

const DOCUMENTS: Document[] = [
  ['Electronic Transactions and Disclosure Consent', 'VELMOR_LOANS_ECONSENT', 'e-consent.pdf'],
  [
    'Cross River Bank Privacy Notice',
    'VELMOR_LOANS_BANK_PRIVACY_NOTICE',
    'bank-privacy-notice.pdf',
  ],
  [
    'Credit Pull Authorization',
    'VELMOR_LOANS_CREDIT_PULL_AUTHORIZATION',
    'credit-pull-authorization.pdf',
  ],
  ['Velmor Loans Privacy Notice', 'VELMOR_LOANS_PRIVACY_NOTICE', 'our-privacy-notice.pdf'],
  ['Terms of Use', 'VELMOR_LOANS_TERMS_OF_USE', 'our-terms-of-use.pdf'],
];

const CALIFORNIA_NOTICE: Document = [
  'CA Financial Privacy Notice',
  'VELMOR_LOANS_CALIFORNIA_FINANCIAL_PRIVACY_NOTICE',
  'ca-financial-privacy-notice.pdf',
];

export function DocumentsConsent({ state, isChecked, onChange, onOpenLink }: Props) {
  // Only the exact code `CA` counts. It gives six documents instead of five and adds "where
  // applicable" to the label.
  const isCalifornia = state === 'CA';
  // Builds a new array, because pushing the notice onto the shared `DOCUMENTS` would show it for
  // the other states too.
  const documents = isCalifornia ? [...DOCUMENTS, CALIFORNIA_NOTICE] : DOCUMENTS;
  return (
    <Checkbox
      size="small"
      verticalAlign="top"
      layout="stacked"
      label={`By checking this box I indicate that I've read, consent to, and${isCalifornia ? ', where applicable,' : ''} affix my electronic signature to the following documents:`}
      accessibilityLabel="I have read, consent to and sign the following documents"
      inlineLinks={documents.map(([label, address, filename]) => ({
        label,
        accessibilityLabel: 'Click to download the PDF',
        // Screen readers read the same label for all links. This hint distinguishes them.
        accessibilityHint: label,
        onPress: () => onOpenLink({ uri: URLS[address], filename, isPdf: true }),
      }))}
      isChecked={isChecked}
      onChange={onChange}
    />
  );
}
