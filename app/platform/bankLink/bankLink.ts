/*
 * Opens the bank's sign-in page in a kit window and turns the outcome into events and a call of
 * `onSuccess` or `onExit`. `open` reports OPEN, waits for the window and hands the answer to
 * `finish`. A thrown error takes the same path, as an exit with an error. Each `open` puts a new
 * session id into the address, by which `finishLate` recognizes results that arrive later. The
 * listeners are shared by all sessions.
 */
import { getConfig } from '~/config/getConfig';
import { untilSessionEnds } from '~/utilities/session/untilSessionEnds';
import { getLaunchAnswer } from '../kitWindow/getLaunchAnswer';
import { openKitWindow } from '../kitWindow/openKitWindow';
import { createId } from '../outbox/createId';
import type { BankLink, BankLinkEvent, BankLinkExit, BankLinkSuccess } from './types';

/** The result of the bank window, which sets one of the two fields. */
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
      // Emits the event before it runs the callback. An answer with neither field, such as `{}`,
      // ends as a failed exit.
      const finish = ({ success, exit }: WindowAnswer): void => {
        emit({ eventName: success ? 'HANDOFF' : 'EXIT', metadata: { linkSessionId } });
        if (success) onSuccess(success);
        else onExit(exit ?? failed(linkSessionId, 'The bank window gave no answer'));
      };
      /**
       * Reports a result that arrives after `onExit`, because the user had only minimized the
       * window. Ignores results with another session id, because any page can send a link to the
       * app.
       */
      const finishLate = (answer: WindowAnswer | null): void => {
        const { metadata } = answer?.success ?? answer?.exit ?? {};
        // Also stops a null answer, whose missing id never equals the session's.
        if (metadata?.linkSessionId !== linkSessionId) return;
        if (answer?.success || answer?.exit?.error) finish(answer);
      };

      emit({ eventName: 'OPEN', metadata: { linkSessionId } });
      let answer: WindowAnswer;
      // Building the address is inside the `try` too, so a failure there reaches `onExit` instead
      // of rejecting a promise that the `BankLinkSession` type hides from callers.
      try {
        const address = new URL(`${getConfig('baseUrl')}/bank-link`);
        address.searchParams.set('token', token);
        address.searchParams.set('linkSessionId', linkSessionId);
        const given = await untilSessionEnds(
          openKitWindow({
            url: address.href,
            title: 'Link your bank',
            onReport: (event) => emit(event as BankLinkEvent),
            onLateAnswer: (late) => finishLate(late as WindowAnswer | null),
          }),
        );
        answer = (given as WindowAnswer | null) ?? { exit: closedByUser(linkSessionId) };
      } catch (error) {
        answer = { exit: failed(linkSessionId, error) };
      }
      // Stays outside the `try`, so an error thrown by a callback doesn't lead to a second call of
      // `finish`.
      finish(answer);
    },
  }),
  getLaunchSuccess: async () => ((await getLaunchAnswer()) as WindowAnswer | null)?.success ?? null,
  subscribe(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
