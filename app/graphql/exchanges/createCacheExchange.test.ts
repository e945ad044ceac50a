/*
 * Checks what callers receive when queries and mutations overlap, and which requests are sent for
 * it. Each test gets its own client from `setUp`, whose answers come from functions keyed by
 * operation name, and reads the results that `watch` collects. `hold` keeps back the answer to one
 * named mutation until the test calls the function it returned, so the test decides the order of
 * the responses. Awaiting `settle` between steps lets pending work finish first.
 */
import { gql, type OperationResult } from '@urql/core';
import { createCacheClient } from '../tests/createCacheClient';
import { settle } from '../tests/runExchange';

const viewer = { __typename: 'User', id: '1' };
const transaction = (id: string, more = {}) => ({ __typename: 'Transaction', id, ...more });

const NOTE = gql`
  mutation SetNote($input: SetTransactionNoteInput!) {
    setTransactionNote(input: $input) {
      transaction {
        id
        note
      }
    }
  }
`;
/**
 * Selects the same fields as `NOTE` under another operation name, so that `SetNote` can be held
 * while `SetOther` is answered.
 */
const OTHER = gql`
  mutation SetOther($input: SetTransactionNoteInput!) {
    setTransactionNote(input: $input) {
      transaction {
        id
        note
      }
    }
  }
`;
const setNote = (note: string) => ({ input: { transactionNodeId: 't1', note } });
/**
 * Repeats the note from the input, but the id is `t1` whatever `transactionNodeId` says.
 */
const noted = ({ input }: ReturnType<typeof setNote>) => ({
  setTransactionNote: {
    __typename: 'SetTransactionNotePayload',
    transaction: transaction('t1', { note: input.note }),
  },
});

const NOTES = gql`
  query Notes {
    viewer {
      id
      latest {
        id
        note
      }
    }
  }
`;
const DATES = gql`
  query Dates {
    viewer {
      id
      latest {
        id
        date
      }
    }
  }
`;

function setUp() {
  // `read` returns a function, so `latest` is looked up when a request is answered. `setLatest`
  // therefore affects later answers only.
  let latest = ['t1'];
  const read = (more: object) => () => ({
    viewer: { ...viewer, latest: latest.map((id) => transaction(id, more)) },
  });
  const harness = createCacheClient({
    Notes: read({ note: 'old' }),
    Dates: read({ date: '2026-01-31' }),
    SetNote: noted,
    SetOther: noted,
  });
  // Returns the array that later results are still added to, so `at(-1)` gives the newest one at
  // that moment. The subscription stays open, which keeps the query active.
  const watch = (query: typeof NOTES, context = {}) => {
    const results: OperationResult[] = [];
    harness.client.query(query, {}, context).subscribe((result) => results.push({ ...result }));
    return results;
  };
  return { ...harness, watch, setLatest: (ids: string[]) => (latest = ids) };
}

test('a screen that opens during a mutation loads its data after the mutation’s response', async () => {
  const { client, watch, hold } = setUp();
  watch(NOTES);
  await settle();
  const release = hold('SetNote');
  const change = client.mutation(NOTE, setNote('new')).toPromise();
  await settle();
  const dates = watch(DATES);
  await settle();
  release();
  await change;
  await settle();
  expect(dates.at(-1)?.data.viewer.latest).toEqual([{ id: 't1', date: '2026-01-31' }]);
});

test('a list loads again if another query adds items that lack some of the list’s fields', async () => {
  const { watch, setLatest, getSentNames } = setUp();
  const notes = watch(NOTES);
  await settle();
  // The answer to `Dates` adds `t2` with a date but no note. The cache can then no longer fill
  // `Notes`, which is why `Notes` is sent a second time.
  setLatest(['t1', 't2']);
  watch(DATES, { requestPolicy: 'network-only' });
  await settle();
  expect(notes.at(-1)).toMatchObject({ stale: false });
  expect(notes.at(-1)?.data.viewer.latest).toHaveLength(2);
  expect(getSentNames()).toEqual(['Notes', 'Dates', 'Notes']);
});

test('two equal mutations sent at once both get a response', async () => {
  const { client, getSentNames } = setUp();
  // Equal documents and variables give both mutations the same operation key, so the key alone
  // can't tell their responses apart.
  const answers = await Promise.all(
    [1, 2].map(() => client.mutation(NOTE, setNote('new')).toPromise()),
  );
  expect(answers.map(({ data }) => data.setTransactionNote.transaction.note)).toEqual([
    'new',
    'new',
  ]);
  expect(getSentNames()).toEqual(['SetNote', 'SetNote']);
});

test('a slow mutation does not delay the response to another one', async () => {
  const { client, hold } = setUp();
  const release = hold('SetNote');
  const slow = jest.fn();
  // Not awaited, because this promise stays pending until `release` is called.
  void client.mutation(NOTE, setNote('slow')).toPromise().then(slow);
  await settle();
  const input = { transactionNodeId: 't2', note: 'quick' };
  const { data } = await client.mutation(OTHER, { input }).toPromise();
  expect(data.setTransactionNote.transaction.note).toBe('quick');
  expect(slow).not.toHaveBeenCalled();
  release();
  await settle();
  expect(slow).toHaveBeenCalledTimes(1);
});

test('of two quick changes, the later one is shown, whichever response arrives last', async () => {
  const { client, watch, hold } = setUp();
  const notes = watch(NOTES);
  await settle();
  const release = hold('SetNote');
  const first = client.mutation(NOTE, setNote('first')).toPromise();
  // Finishes while `first` is still held, so the responses arrive as second, first. The expected
  // note follows the order of sending instead.
  await client.mutation(OTHER, setNote('second')).toPromise();
  release();
  await first;
  await settle();
  expect(notes.at(-1)?.data.viewer.latest).toEqual([{ id: 't1', note: 'second' }]);
});
