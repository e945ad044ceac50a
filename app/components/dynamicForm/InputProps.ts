import type { BoxProps, ButtonVariant } from '~/component-library';

export interface MembershipIds {
  serviceId?: number | null | undefined;
  subscriptionId?: number | null | undefined;
}

export interface MembershipAddressProps {
  serviceName: string;
  ids: MembershipIds;
  navigateToCancelSubscriptionNotCancellable: (
    params: MembershipIds & { type: 'unsupportedSubscriptionOrService' },
  ) => void;
}

/**
 * Additional options for a form's inputs. Each key is a type of field, and its options apply to all
 * fields of that type.
 */
export interface InputProps {
  checkbox?: {
    useCardInsteadOfCheckboxInput?: boolean;
    boxProps?: Pick<BoxProps, 'b' | 'borderWidth' | 'p' | 'ph' | 'pv' | 'pt' | 'pb' | 'pl' | 'pr'>;
  };
  address?: { saveButtonVariant?: ButtonVariant };
  membershipAddress?: MembershipAddressProps | undefined;
  password?: { resetPasswordUrl?: string | null | undefined };
}

/** The options for the fields in the bill negotiation form. */
export const INPUT_SPECIFIC_PROPS = {
  checkbox: { useCardInsteadOfCheckboxInput: true },
  address: { saveButtonVariant: 'primary' },
} satisfies InputProps;
