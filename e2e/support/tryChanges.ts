// Runs a mutation, reports how it changes the results of the app's queries, and undoes it.
// `staleFigures.test.ts` starts this file as a separate process, because Jest cannot load the
// service.
import '../../service/testEvening.ts';
import type { Session } from 'node:sqlite';
import {
  execute,
  getNamedType,
  isEnumType,
  parse,
  typeFromAST,
  TypeInfo,
  visit,
  visitWithTypeInfo,
  type ASTNode,
  type DocumentNode,
  type FieldNode,
  type OperationDefinitionNode,
} from 'graphql';
import { DateTime } from 'luxon';
import type { ServiceContext } from '../../service/context.ts';
import { callsOf, type Call, type Slot } from '../../service/access/calls.ts';
import { isId, kindsFor, ownValueOf, prepareSam } from '../../service/access/ownValues.ts';
import { variablesOf, type Place } from '../../service/access/variablesOf.ts';
import { deliverBankData, linkBank } from '../../service/domains/linking/bankLinks.ts';
import { accept, invite, sharingOf } from '../../service/domains/sharing/sharing.ts';
import { openTestHousehold } from '../../service/testHousehold.ts';
import { OPEN_SCREENS, SITUATIONS, type Change, type Fields } from './changeSituations.ts';

const thisMonth = DateTime.local().startOf('month');
const { db, schema, contextOf } = openTestHousehold();
const calls = new Map(callsOf(schema).map((call) => [call.name, call]));
contextOf('saver');
prepareSam(contextOf('sam'));

const operationOf = (document: DocumentNode) => document.definitions[0] as OperationDefinitionNode;

const run = async (document: DocumentNode, variableValues: Fields, contextValue: object) =>
  execute({ schema, document, variableValues, contextValue });

/** Returns the type of object that a query expects from the field `node`. */
function typeWanted(document: DocumentNode, { selectionSet }: FieldNode): string {
  for (const selection of selectionSet!.selections) {
    if (selection.kind === 'InlineFragment') return selection.typeCondition!.name.value;
    if (selection.kind !== 'FragmentSpread') continue;
    for (const definition of document.definitions) {
      if (
        definition.kind === 'FragmentDefinition' &&
        definition.name.value === selection.name.value
      )
        return definition.typeCondition.name.value;
    }
  }
  return '';
}

/**
 * Chooses values for the required variables of a query: dates in the current month, and ids of the
 * user's own objects.
 */
function fillIn(document: DocumentNode, user: string): Fields {
  const types = new TypeInfo(schema);
  const places = new Map<string, Place>();
  const Variable = (
    { name }: { name: { value: string } },
    _key: unknown,
    _parent: unknown,
    _path: unknown,
    ancestors: readonly (ASTNode | readonly ASTNode[])[],
  ) => {
    const argument = types.getArgument();
    if (!argument || types.getDirective() || places.has(name.value)) return;
    const field = ancestors.findLast(
      (node) => 'kind' in node && node.kind === 'Field',
    ) as FieldNode;
    const scalar = getNamedType(argument.type).name;
    const owner = field.name.value;
    const wanted = owner === 'node' && typeWanted(document, field);
    places.set(
      name.value,
      wanted
        ? { owner: '', name: `${wanted[0]!.toLowerCase()}${wanted.slice(1)}Id`, scalar }
        : { owner, name: argument.name, scalar },
    );
  };
  visit(document, visitWithTypeInfo(types, { Variable }));

  const variables: Fields = {};
  for (const { variable, type } of operationOf(document).variableDefinitions ?? []) {
    if (type.kind !== 'NonNullType') continue;
    const { value: name } = variable.name;
    const place = places.get(name) ?? { owner: '', name, scalar: 'Boolean' };
    const isEnd = /^(?:end|lt|next)|LtDate$/.test(name);
    const date = place.scalar === 'Date' && thisMonth.plus({ months: isEnd ? 1 : 0 }).toISODate();
    const declared = [
      { variable: name, owner: place.owner, name: place.name, type: typeFromAST(schema, type)! },
    ];
    Object.assign(
      variables,
      variablesOf(
        declared,
        (inner, isRequired) => date || ownValueOf(db, [user], inner, isRequired),
      ),
    );
  }
  return variables;
}

/**
 * Values to try for an argument, by its type. They are chosen so that a mutation changes as much as
 * possible.
 */
const SAMPLE_VALUES: Record<string, unknown[]> = {
  String: ['Sample'],
  Int: [100],
  Cents: [54_300],
  Float: [1.5],
  Boolean: [true, false],
  Date: [thisMonth.plus({ days: 1 }).toISODate()],
};

const MANY = 20;

function valuesFor(slot: Slot, user: string): unknown[] {
  const ids = kindsFor(slot).flatMap(({ sql }) => {
    const rows = db.prepare(sql).all(...(sql.includes('?') ? [`user_${user}`] : []));
    return [...rows.slice(0, MANY), ...rows.slice(MANY).slice(-MANY)].map(
      (row) => Object.values(row)[0],
    );
  });
  if (ids.length > 0)
    return slot.scalar === 'Int' ? ids.map((id) => Number(/\d+$/.exec(String(id)))) : ids;
  const type = schema.getType(slot.scalar);
  return isEnumType(type)
    ? type.getValues().map(({ name }) => name)
    : (SAMPLE_VALUES[slot.scalar] ?? []);
}

let documents: DocumentNode[] = [];

interface Sender {
  call: Call;
  document: DocumentNode;
  user: string;
}

function senderOf(field: string): Sender {
  const document = documents.find((each) => {
    const { operation, selectionSet } = operationOf(each);
    const [first] = selectionSet.selections;
    return operation === 'mutation' && first?.kind === 'Field' && first.name.value === field;
  })!;
  return { call: calls.get(`Mutation.${field}`)!, document, user: SITUATIONS[field]?.as ?? 'sam' };
}

async function send({ call, document, user }: Sender, given: Map<string, unknown>) {
  const variables = variablesOf(call.variables, (place, isRequired) => {
    const name = `${place.owner}.${place.name}`;
    return given.has(name) ? given.get(name) : ownValueOf(db, [user], place, isRequired);
  });
  const context = contextOf(user);
  const session = db.createSession();
  const reply = await run(document, { ...variablesFor(document, user), ...variables }, context);
  const size = reply.errors ? -1 : session.changeset().length;
  session.close();
  return { variables, reply, size };
}

async function undone<Result>(work: () => Promise<Result>): Promise<Result> {
  db.exec('SAVEPOINT attempt');
  try {
    return await work();
  } finally {
    db.exec('ROLLBACK TO attempt; RELEASE attempt');
  }
}

/** Finds the arguments with which the mutation changes the most data. */
async function findArguments(field: string) {
  const sender = senderOf(field);
  const attempt = (given: Map<string, unknown>) => undone(() => send(sender, given));
  let given = new Map(Object.entries(SITUATIONS[field]?.given?.(db) ?? {}));
  let { size } = await attempt(given);
  // If no value makes the mutation change data, tries all values a second time. Some values work
  // only together with another one that was found after them.
  for (let round = 0; round === 0 || (round === 1 && size <= 0); round += 1) {
    for (const slot of sender.call.slots) {
      const name = `${slot.owner}.${slot.name}`;
      const isFound = size > 0 && isId(slot) && ownValueOf(db, [sender.user], slot, true);
      for (const value of isFound ? [isFound] : valuesFor(slot, sender.user)) {
        const more = new Map(given).set(name, value);
        const tried = await attempt(more);
        if (tried.size > size) [size, given] = [tried.size, more];
      }
    }
  }
  return { sender, given };
}

const tables = db
  .prepare("SELECT name FROM sqlite_schema WHERE type = 'table'")
  .all()
  .map(({ name }) => String(name));

const tablesIn = (text: string | Buffer) => tables.filter((table) => text.includes(table));

/** Collects the SQL statements of a query, to find the tables that the query reads. */
const statements = new Set<string>();
const prepare = db.prepare.bind(db);
db.prepare = (sql) => {
  statements.add(sql);
  return prepare(sql);
};

interface Answer {
  /** The result as text, which is quick to compare. */
  text?: string | undefined;
  /** The tables that the query reads. */
  sources: string[];
}

async function ask(document: DocumentNode, user: string, context: object): Promise<Answer> {
  if (operationOf(document).operation !== 'query') return { sources: [] };
  const variables = variablesFor(document, user);
  statements.clear();
  const { data } = await run(document, variables, context);
  return {
    text: data ? JSON.stringify(data) : undefined,
    sources: tablesIn([...statements].join()),
  };
}

async function askAll(user: string): Promise<Answer[]> {
  const answers: Answer[] = [];
  // Gives each query its own context, so that the query reads all its data from the database.
  // Otherwise, `sources` would be incomplete.
  for (const document of documents) answers.push(await ask(document, user, contextOf(user)));
  return answers;
}

/**
 * Repeats only the queries that read a changed table. The results of the other queries are the same
 * as before.
 */
async function askAgain(user: string, before: Answer[], session: Session): Promise<Answer[]> {
  // Creates the context first, because this simulates the time since the user's last request. The
  // simulation may change more tables, which `changed` must include.
  const context = contextOf(user);
  const changed = tablesIn(Buffer.from(session.changeset()));
  const answers: Answer[] = [];
  for (const [index, answer] of before.entries()) {
    const isSame = !answer.sources.some((table) => changed.includes(table));
    answers.push(isSame ? answer : await ask(documents[index]!, user, context));
  }
  return answers;
}

const asked = new Map<string, Fields>();

/**
 * Chooses the variables of a query only once per user, so that the results before and after a
 * change can be compared.
 */
function variablesFor(document: DocumentNode, user: string): Fields {
  const name = `${operationOf(document).name!.value} ${user}`;
  const variables = asked.get(name) ?? fillIn(document, user);
  asked.set(name, variables);
  return variables;
}

const untouched = new Map<string, Answer[]>();

/** Lets a partner join the owner's household and link a bank. */
function share(owner: ServiceContext): void {
  invite(owner, { name: 'Parker', email: 'partner@example.com' });
  accept(owner, sharingOf(db, owner.userId!)!, 'user_partner');
  const login = { userId: owner.userId!, personId: 'user_partner', masterAccountId: null };
  linkBank(
    db,
    { ...login, institutionId: 'institution_pinecrest' },
    owner.now(),
    'onboarding_transactions',
  );
  deliverBankData(db, owner.userId!, owner.now().plus({ hours: 1 }));
}

async function change(field: string) {
  const { after: earlier, isShared } = SITUATIONS[field] ?? {};
  return undone(async () => {
    if (isShared) share(contextOf('sam'));
    if (earlier) {
      const { sender, given } = await findArguments(earlier);
      await send(sender, given);
    }
    const { sender, given } = await findArguments(field);
    const { user } = sender;
    const isUntouched = !earlier && !isShared;
    const before = (isUntouched && untouched.get(user)) || (await askAll(user));
    if (isUntouched) untouched.set(user, before);
    const session = db.createSession();
    const result = await send(sender, given);
    const after = result.size > 0 ? await askAgain(user, before, session) : before;
    session.close();
    const answers = documents.flatMap((document, index) => {
      const [old, fresh] = [before[index]!.text, after[index]!.text];
      const isOpen = OPEN_SCREENS.has(operationOf(document).name!.value);
      if (!old || !fresh || (old === fresh && !isOpen)) return [];
      const variables = variablesFor(document, user);
      return [{ document: index, variables, before: JSON.parse(old), after: JSON.parse(fresh) }];
    });
    return { ...result, answers };
  });
}

process.on('message', (message: string | string[]) => {
  if (typeof message === 'string')
    void change(message).then((result: Change) => process.send!(result));
  else documents = message.map((text) => parse(text));
});
