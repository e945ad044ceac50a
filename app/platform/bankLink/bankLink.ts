import { getConfig } from '~/config/getConfig';
import { untilSessionEnds } from '~/utilities/session/untilSessionEnds';
import { openKitWindow } from '../kitWindow/openKitWindow';
import { createId } from '../outbox/createId';
import type { BankLink, BankLinkEvent, BankLinkExit, BankLinkSuccess } from './types';

/** What the bank window hands back: one of the two. */
interface WindowAnswer {
  success?: BankLinkSuccess;
  exit?: BankLinkExit;
}

const listeners = new Set<(event: BankLinkEvent) => void>();

const emit = (event: BankLinkEvent): void => {
  for (const listener of listeners) listener(event);
};

const closedByUser = (linkSessionId: string): BankLinkExit => ({
  metadata: { status: null, linkSessionId, institution: null, requestId: createId() },
});

const failed = (linkSessionId: string, error: unknown): BankLinkExit => ({
  ...closedByUser(linkSessionId),
  error: {
    errorCode: 'No result returned.',
    errorMessage: error instanceof Error ? error.message : String(error),
  },
});

export const bankLink: BankLink = {
  create: ({ token }) => ({
    async open({ onSuccess, onExit }) {
      const linkSessionId = createId();
      emit({ eventName: 'OPEN', metadata: { linkSessionId } });
      let answer: WindowAnswer;
      try {
        const address = new URL(`${getConfig('baseUrl')}/bank-link`);
        address.searchParams.set('token', token);
        address.searchParams.set('linkSessionId', linkSessionId);
        const given = await untilSessionEnds(
          openKitWindow({
            url: address.href,
            title: 'Link your bank',
            onReport: (event) => emit(event as BankLinkEvent),
          }),
        );
        answer = (given as WindowAnswer | null) ?? { exit: closedByUser(linkSessionId) };
      } catch (error) {
        answer = { exit: failed(linkSessionId, error) };
      }
      emit({ eventName: answer.success ? 'HANDOFF' : 'EXIT', metadata: { linkSessionId } });
      if (answer.success) onSuccess(answer.success);
      else onExit(answer.exit ?? failed(linkSessionId, 'The bank window gave no answer'));
    },
  }),
  subscribe(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
