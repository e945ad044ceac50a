/*
 * Builds the form fields that a user fills in for a cancellation. The first form depends on the
 * way the service is cancelled: a login for the bot, or details of the account holder for the
 * other ways. A second form asks for what is still needed after the request, and it goes by the
 * method stored on the ticket. Both forms share the same login fields.
 */
import { findUser } from '../../auth/users.ts';
import { requirePerson, type ServiceContext } from '../../context.ts';
import { choices, field, type FormField } from '../forms/field.ts';
import { CREDENTIAL_FIELDS } from '../services/providerLogins.ts';
import type { ServiceRow } from '../services/rows.ts';
import { providerUrl } from './pages.ts';
import type { TicketRow } from './tickets.ts';
import { wayOf } from './ways.ts';

function loginFields(context: ServiceContext, service: ServiceRow | undefined): FormField[] {
  const resetPasswordUrl = service && providerUrl(context, service, 'reset-password');
  // Only the password field gets the reset link, and only if the service is known. The field is
  // copied, so the shared CREDENTIAL_FIELDS stay unchanged for other forms.
  return CREDENTIAL_FIELDS.map((one) =>
    one.id === 'password' && resetPasswordUrl
      ? { ...one, mobileConfig: { ...one.mobileConfig, resetPasswordUrl } }
      : one,
  );
}

export function requestFields(context: ServiceContext, service?: ServiceRow): FormField[] {
  const { method } = wayOf(service);
  // The bot signs in with the user's login, so it needs no holder details and the user is not
  // looked up.
  if (method === 'bot') return loginFields(context, service);

  const user = findUser(context.db, requirePerson(context))!;
  const holder = [
    field('Text', 'name', 'Name on the account', { maxLength: 120, initialValue: user.name }),
    field('Email', 'email', 'Email on the account', { maxLength: 254, initialValue: user.email }),
    field('Phone', 'phone', 'Phone number', { required: false }),
  ];
  // A letter needs both postal addresses. Every other method that gets here asks for optional
  // notes instead.
  return method === 'letter'
    ? [
        ...holder,
        field('Address', 'address', 'Your address'),
        field('MembershipAddress', 'membership_address', 'Home club, where you joined'),
      ]
    : [
        ...holder,
        field('Textarea', 'notes', 'Anything we should know', { required: false, maxLength: 500 }),
      ];
}

export function requestedInfo(context: ServiceContext, ticket: TicketRow, service?: ServiceRow) {
  const name = service?.name ?? 'The service';
  // A bot ticket asks for the login again, while all other methods ask for proof of ownership.
  if (ticket.cancel_method === 'bot') {
    return {
      instructions: `We couldn’t sign in to ${name}. Please check your login and enter it again.`,
      inputFields: loginFields(context, service),
    };
  }
  return {
    instructions: `${name} needs to confirm that the account is yours before it can be closed.`,
    inputFields: [
      field('Number', 'card_last_four', 'Last 4 digits of your card', {
        minLength: 4,
        maxLength: 4,
        preserveZeros: true,
      }),
      field('Radio', 'plan', 'Your plan', { options: choices('Monthly', 'Annual', 'Not sure') }),
      field('Checkbox', 'accepts_fee', 'Early termination fee', {
        required: false,
        description: 'Cancel even if there is a fee for ending the plan early.',
      }),
    ],
  };
}
