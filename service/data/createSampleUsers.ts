/*
 * Fills an empty database with the shared catalog and a set of sample users, each in a different
 * situation: a full family history, no data yet, a connection still waiting, connections in
 * various states, and two long histories cut to an exact size. All dates are derived from the
 * given day, so the data stays recent whenever it is created. The catalog goes in first because
 * later rows carry the ids of its institutions and services. Each user is created before the data
 * that belongs to them.
 */
import type { DatabaseSync } from 'node:sqlite';
import { createUser } from '../auth/users.ts';
import { sampleSignIn } from '../sampleSignIn.ts';
import { createHousehold } from './createHousehold.ts';
import { addDays, addMonths, startOfMonth } from './days.ts';
import { insertCatalog } from './insertCatalog.ts';
import { insertFamilyTouches } from './insertFamilyTouches.ts';
import { institutionId } from './institutions.ts';

/**
 * Adds a connection without accounts. Its id contains only the institution, not the user, so two
 * users can't wait for the same institution; the callers here pass different ones.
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
    `${addDays(today, -1)}T21:40:00.000Z`,
  );
}

interface ConnectionState {
  institution: string;
  /**
   * Both states are written to the connection's columns exactly as they stand here.
   */
  status: string;
  metaStatus: string;
  /** Where the institution has moved. */
  movedTo?: string;
}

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

/** One bank in every state that a connection can be in. */
function insertConnectionStates(db: DatabaseSync, userId: string, today: string): void {
  // Every household starts out with a working or broken connection as createHousehold writes it,
  // so the special states can only be set by an update afterwards.
  const update = db.prepare(
    `UPDATE master_accounts SET status = ?, meta_status = ?, new_institution_id = ?, attributes = ?
     WHERE id = ?`,
  );
  for (const { institution, status, metaStatus, movedTo } of CONNECTION_STATES) {
    // This id does double duty: it names the household and is part of the connection id in the
    // update below. For pinecrest, that is connection_banks_pinecrest_pinecrest. An update whose
    // id matches no row changes nothing and raises no error, so the format has to stay in step
    // with householdKeys.
    const id = `banks_${institution}`;
    createHousehold(db, {
      id,
      userId,
      plan: { kind: 'measured', busyness: 0.2, institution },
      from: addDays(today, -60),
      today,
    });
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

/** The people who can sign in to the sample data. */
export function createSampleUsers(db: DatabaseSync, today: string): void {
  // Histories begin at the start of a month, so the oldest month is not a partial one.
  const monthsAgo = (count: number) => startOfMonth(addMonths(today, -count));
  const user = (name: string, email: string, fullName: string, since: string) =>
    createUser(db, {
      id: `user_${name}`,
      email,
      name: fullName,
      password: sampleSignIn.password,
      createdAt: `${since}T15:00:00.000Z`,
    });

  insertCatalog(db);

  const sam = user('sam', sampleSignIn.email, 'Samira Okafor', monthsAgo(14));
  createHousehold(db, {
    id: 'sam',
    userId: sam,
    plan: { kind: 'family', madeOn: today },
    from: monthsAgo(14),
    today,
  });
  // Needs the household created just above, because it changes and tags that household's
  // transactions.
  insertFamilyTouches(db, sam, today);

  user('new', 'new@example.com', 'Noah Lindqvist', today);
  const waiting = user('waiting', 'waiting@example.com', 'Wren Castellano', today);
  insertWaitingConnection(db, waiting, 'lakeshore', today);
  const banks = user('banks', 'banks@example.com', 'Bianca Moreau', monthsAgo(2));
  insertConnectionStates(db, banks, today);

  const thousand = user('thousand', 'thousand@example.com', 'Theo Marchetti', monthsAgo(12));
  // The simulated months must yield at least as many transactions as the count asks for. Otherwise
  // createHousehold throws, so lowering the busyness or the number of months can make this fail.
  createHousehold(db, {
    id: 'thousand',
    userId: thousand,
    plan: { kind: 'measured', busyness: 1 },
    from: monthsAgo(12),
    today,
    count: 1000,
  });
  const many = user(
    'twentythousand',
    'twentythousand@example.com',
    'Tara Vandermeer',
    monthsAgo(62),
  );
  createHousehold(db, {
    id: 'twentythousand',
    userId: many,
    plan: { kind: 'measured', busyness: 3 },
    from: monthsAgo(62),
    today,
    count: 20_000,
  });
}
