/*
 * Measures each of the app's GraphQL operations at its most expensive and compares it with half of
 * each limit, so that the app can grow before the service refuses its queries.
 */
import assert from 'node:assert/strict';
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import {
  concatAST,
  getOperationAST,
  parse,
  print,
  separateOperations,
  typeFromAST,
  validate,
  type GraphQLInputType,
} from 'graphql';
import { variablesOf } from './access/variablesOf.ts';
import { costOf, depthRule, LIMITS, measureText } from './queryLimits.ts';
import { buildServiceSchema } from './schema.ts';

const schema = await buildServiceSchema();
const files = globSync(join(import.meta.dirname, '../app/**/*.graphql'));
/**
 * Joins all files before splitting them, because an operation may use fragments from another file.
 * Each resulting document has one operation with just the fragments it needs. The operation's name
 * is the key, so names must be unique.
 */
const documents = separateOperations(
  concatAST(files.map((file) => parse(readFileSync(file, 'utf8')))),
);

test('every GraphQL document of the app needs at most half of each query limit', () => {
  // Without this, a wrong path would find no files and the loop would pass without checking
  // anything.
  assert.ok(Object.keys(documents).length > 50);
  for (const [name, document] of Object.entries(documents)) {
    const declared = (getOperationAST(document)!.variableDefinitions ?? []).map((definition) => ({
      variable: definition.variable.name.value,
      name: definition.variable.name.value,
      owner: name,
      type: typeFromAST(schema, definition.type) as GraphQLInputType,
    }));
    // Makes each query as large as possible: pages of 100 entries, and every optional part
    // included.
    const variables = variablesOf(declared, ({ scalar }) => ({ Int: 100, Boolean: true })[scalar]);
    const size = { ...measureText(print(document)), cost: costOf(schema, document, variables) };
    for (const limit of ['cost', 'tokens', 'nesting', 'sameName'] as const) {
      assert.ok(size[limit] <= LIMITS[limit] / 2, `${name}: ${limit} is ${size[limit]}`);
    }
    // Depth is checked by a validation rule instead of a number. Passing a list of rules replaces
    // the standard ones.
    assert.deepEqual(validate(schema, document, [depthRule(LIMITS.depth / 2)]), [], name);
  }
});
