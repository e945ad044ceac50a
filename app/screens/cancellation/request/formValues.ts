import { CombinedError } from '@urql/core';
import type { DynamicValues } from '~/components/dynamicForm/DynamicField';
import { formatRecentAddressForInput } from '~/components/dynamicForm/formatRecentAddressForInput';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import { CancellationFormDefaultsFragmentDoc } from './Request.generated';

const asText = (value: unknown) => (typeof value === 'string' ? value : '');

/** A login travels apart from the answers, which the concierge keeps. */
export const splitValues = ({ login, password, passwords_alternate, ...rest }: DynamicValues) => ({
  credentials: {
    login: asText(login),
    password: asText(password),
    passwords_alternate: asText(passwords_alternate) || null,
  },
  rest,
});

export function getFormOptions(
  fragment: FragmentType<typeof CancellationFormDefaultsFragmentDoc> | null | undefined,
) {
  const viewer = getFragment(CancellationFormDefaultsFragmentDoc, fragment);
  return {
    supplementaryDefaults: {
      phone: viewer?.mobile_phone_number,
      address: formatRecentAddressForInput(viewer?.recentAddress),
    },
  };
}

/** What the service said. The client's own words for a broken connection help nobody. */
export const parseFailure = (error: unknown) =>
  error instanceof CombinedError ? parseGraphQLError(error) : null;
