/**
 * Works out how a user can contact a provider to cancel, and builds the link for each way. The
 * rows of `contentRowsConfig` set the order, `FIELDS` ties each row to a property of the service,
 * and empty properties drop out. A resulting method, joined with the names of the user and the
 * subscription, is what `getContactLink` expects.
 */
type Text = string | null | undefined;

export interface ContactMethod {
  method: 'Phone' | 'Email' | 'Website';
  payload: string;
}

export interface ContactableService {
  phone_number?: Text;
  support_email?: Text;
  cancel_url?: Text;
  cancel_instructions_html?: Text;
}

export const contentRowsConfig = [
  { method: 'Phone', label: 'Call', icon: { name: 'mobile' } },
  { method: 'Email', label: 'Email', icon: { name: 'mail' } },
  { method: 'Website', label: 'Login', icon: { name: 'globe' } },
] as const;

const FIELDS = { Phone: 'phone_number', Email: 'support_email', Website: 'cancel_url' } as const;

export const checkIfPayloadHasContent = (payload: Text): payload is string => Boolean(payload);

export const findContentRowConfig = ({ method }: Pick<ContactMethod, 'method'>) =>
  contentRowsConfig.find((row) => row.method === method);

/**
 * `flatMap` filters and maps in one pass, as an empty array adds nothing to the result. A service
 * with just an email address yields one `Email` entry.
 */
export const getAvailableMethodsFromService = (service: ContactableService): ContactMethod[] =>
  contentRowsConfig.flatMap(({ method }) => {
    const payload = service[FIELDS[method]];
    return checkIfPayloadHasContent(payload) ? { method, payload } : [];
  });

export const hasAvailableMethodsOrInstructions = (service: ContactableService): boolean =>
  getAvailableMethodsFromService(service).length > 0 ||
  checkIfPayloadHasContent(service.cancel_instructions_html);

export const hasUserCancellationMethods = hasAvailableMethodsOrInstructions;

export interface Contact extends ContactMethod {
  userName: string;
  subscriptionName: string;
}

export function getContactLink({ method, payload, userName, subscriptionName }: Contact): string {
  if (method !== 'Email') return method === 'Phone' ? `tel:${payload}` : payload;
  const body = [
    'Hi,',
    '',
    `I'd like to cancel ${subscriptionName}, effective immediately and no longer wish to be billed. Please let me know any additional info you need from me, otherwise please confirm that I will no longer be billed.`,
    'Thanks,',
    userName,
  ].join('\n');
  const subject = encodeURIComponent('Please cancel my subscription');
  // Encoding keeps characters of the names from breaking the link: `Gym & Spa` becomes
  // `Gym%20%26%20Spa`, where a bare `&` would end the body.
  return `mailto:${payload}?subject=${subject}&body=${encodeURIComponent(body)}`;
}
