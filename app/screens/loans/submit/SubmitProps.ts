import type { LoanAddress, VelmorLoansFormState } from '~/models/offers/VelmorLoansFormState';
import type { LoanLink } from '../LoanLink';
import type { LoanOffers } from '../outcomes/VelmorLoansOffers';

export interface SubmitProps {
  formState: VelmorLoansFormState;
  address: LoanAddress;
  initialPhoneNumber?: string | null | undefined;
  onOpenLink: (link: LoanLink) => void;
  onClickCommunicationConsent: () => void;
  // The three functions below also close the notice that is open while the application is sent.
  navigateToVelmorLoansOffers: (outcome: { offers: LoanOffers }) => void;
  navigateToVelmorLoansNoOffers: () => void;
  navigateToVelmorLoansError: (outcome: { leadStatus?: string | undefined }) => void;
}
