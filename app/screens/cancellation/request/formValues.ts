import { CombinedError } from '@urql/core';
import type { DynamicValues } from '~/components/dynamicForm/DynamicField';
import { formatRecentAddressForInput } from '~/components/dynamicForm/formatRecentAddressForInput';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import { CancellationFormDefaultsFragmentDoc } from './Request.generated';

const asText = (value: unknown) => (typeof value === 'string' ? value : '');

/**
 * Separates the login from the other answers, because the service stores `rest` but must not store
 * the login.
 */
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

/**
 * Returns null if the error is not from our service, because its message would be too technical for
 * the user.
 */
export const parseFailure = (error: unknown) =>
  error instanceof CombinedError ? parseGraphQLError(error) : null;
