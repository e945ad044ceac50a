import { Kind, parse } from 'graphql';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';

const folder = join(import.meta.dirname, '../../schema');

function domainsByField(): Map<string, string> {
  const domains = new Map<string, string>();
  for (const file of readdirSync(folder).filter((name) => name.endsWith('.graphql'))) {
    for (const definition of parse(readFileSync(join(folder, file), 'utf8')).definitions) {
      const isObject =
        definition.kind === Kind.OBJECT_TYPE_DEFINITION ||
        definition.kind === Kind.OBJECT_TYPE_EXTENSION;
      if (!isObject) continue;
      const [type, domain] = [definition.name.value, file.replace('.graphql', '')];
      if (definition.kind === Kind.OBJECT_TYPE_DEFINITION) domains.set(type, domain);
      for (const field of definition.fields ?? [])
        domains.set(`${type}.${field.name.value}`, domain);
    }
  }
  return domains;
}

const HELP = `The snapshot does not match. The difference below may be cut off. To see all of it, update the snapshots:
  npx node --test --test-update-snapshots service/record/*.test.ts
  git diff service/record
If you meant this change, commit it.`;

/** Collects a text for each domain, and compares it with the domain's snapshot file. */
export function keepRecord(kind: 'answers' | 'changes' | 'days' | 'mixed') {
  const domains = domainsByField();
  const texts = new Map<string, string[]>();
  return {
    domainOf: (field: string) => domains.get(field),
    /**
     * Adds a line to the text that is compared with a domain's snapshot. `domainOrField` is the
     * domain, or a type or field of its schema, such as `User.accounts`.
     */
    write(domainOrField: string, line: string) {
      const domain = domains.get(domainOrField) ?? domainOrField;
      if (!texts.has(domain)) texts.set(domain, []);
      texts.get(domain)!.push(line);
    },
    compare() {
      for (const [domain, lines] of texts) {
        const file = join(import.meta.dirname, kind, `${domain}.txt`);
        void test(`the current output matches the snapshot ${kind}/${domain}.txt`, ({ assert }) => {
          try {
            assert.fileSnapshot(`${lines.join('\n')}\n`, file, { serializers: [String] });
          } catch (error) {
            // Keeps only the error's message. The error itself also contains the whole snapshot and
            // the whole new output, which may be very long.
            throw new Error(`${HELP}\n${(error as Error).message}`);
          }
        });
      }
    },
  };
}
