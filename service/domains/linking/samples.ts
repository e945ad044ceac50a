/*
 * Creates two sample users for the states of a bank connection. One has just a waiting connection,
 * and the other has a simulated bank for each entry of `CONNECTION_STATES` plus a waiting
 * connection. The simulated banks are created in a normal way first, and their connection rows are
 * then overwritten with the state to show.
 */
import type { DatabaseSync } from 'node:sqlite';
import type { Samples } from '../../domain.ts';
import { createBankCustomer } from '../../banks/createBankCustomer.ts';
import { lastFetchOn } from '../../banks/lastFetchOn.ts';
import { addDays, addMonths, startOfMonth } from '../../support/days.ts';
import { institutionId } from '../accounts/institutions.ts';

/**
 * Adds only the connection, without a bank customer or accounts. The id contains the institution
 * but not the user, so each call needs a different institution.
 */
function insertWaitingConnection(
  db: DatabaseSync,
  userId: string,
  institution: string,
  today: string,
): void {
  db.prepare(
    `INSERT INTO master_accounts (id, user_id, institution_id, status, meta_status, source,
       attributes, created_at) VALUES (?, ?, ?, 'waiting', 'waiting', 'plaid', ?, ?)`,
  ).run(
    `connection_waiting_${institution}`,
    userId,
    institutionId(institution),
    JSON.stringify(['active', 'linkable']),
    lastFetchOn(addDays(today, -1)),
  );
}

interface ConnectionState {
  institution: string;
  status: string;
  metaStatus: string;
  /** The bank that has taken over this one. */
  movedTo?: string;
}

/**
 * The two statuses vary independently. Old Harbor is unsupported, but its `metaStatus` is `ok`, so
 * `plaidLinkUpdate` wouldn't try to repair it.
 */
const CONNECTION_STATES: ConnectionState[] = [
  { institution: 'pinecrest', status: 'ok', metaStatus: 'ok' },
  { institution: 'seabright', status: 'disconnected', metaStatus: 'requires_attention' },
  {
    institution: 'oakhurst',
    status: 'adminUpdatePermissions',
    metaStatus: 'requires_attention',
  },
  {
    institution: 'silverlake',
    status: 'migrated',
    metaStatus: 'requires_attention',
    movedTo: 'stonegate',
  },
  { institution: 'old_harbor', status: 'unsupported', metaStatus: 'ok' },
];

/** Adds one bank for each state that a connection can have. */
function insertConnectionStates(db: DatabaseSync, userId: string, today: string): void {
  const update = db.prepare(
    `UPDATE master_accounts SET status = ?, meta_status = ?, new_institution_id = ?, attributes = ?
     WHERE id = ?`,
  );
  for (const { institution, status, metaStatus, movedTo } of CONNECTION_STATES) {
    const id = `banks_${institution}`;
    createBankCustomer(db, {
      id,
      userId,
      plan: { kind: 'measured', busyness: 0.2, institution },
      from: addDays(today, -60),
      today,
    });
    // Must follow `createBankCustomer`, as an update without a matching row would change nothing.
    // The id repeats the institution: `connection_banks_pinecrest_pinecrest`. An unsupported bank
    // loses the `linkable` attribute.
    update.run(
      status,
      metaStatus,
      movedTo ? institutionId(movedTo) : null,
      JSON.stringify(status === 'unsupported' ? ['active'] : ['active', 'linkable']),
      `connection_${id}_${institution}`,
    );
  }
  insertWaitingConnection(db, userId, 'bluefield', today);
}

export default {
  users: {
    waiting: {
      name: 'Wren Castellano',
      make: ({ db, userId, today }) => insertWaitingConnection(db, userId, 'lakeshore', today),
    },
    banks: {
      name: 'Bianca Moreau',
      // Goes back two months and then to the first day: from the middle of May to the first of
      // March.
      since: (today) => startOfMonth(addMonths(today, -2)),
      make: ({ db, userId, today }) => insertConnectionStates(db, userId, today),
    },
  },
} satisfies Samples;
