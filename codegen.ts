/*
 * Configures the GraphQL code generator, which reads the schema and the app's operations and
 * writes types for the app, its tests and the service. The `app/` entry writes a file next to the
 * operations and imports the base types from the first output, so `baseTypesPath` has to match
 * that output's path. Local plugins in `scripts/codegen` derive the cache tables and the answer
 * types.
 */
import type { CodegenConfig } from '@graphql-codegen/cli';
import { serviceMappers } from './scripts/codegen/serviceMappers.cjs';

/**
 * Shared by the three outputs that print TypeScript types, so that app and service agree on each
 * scalar. A `Date` is a string on both sides, and `JSON` has to be narrowed before use.
 */
const scalars = {
  ID: 'string',
  Cents: 'number',
  Date: 'string',
  DateTime: 'string',
  JSON: 'unknown',
};

const config: CodegenConfig = {
  schema: 'schema/*.graphql',
  documents: 'app/**/*.graphql',
  ignoreNoDocuments: true,
  generates: {
    'app/graphql/schema.generated.ts': {
      plugins: ['typescript'],
      config: { scalars, enumsAsTypes: true, skipTypename: false, useTypeImports: true },
    },
    'app/graphql/cache/schemaTables.generated.ts': {
      plugins: ['./scripts/codegen/cacheTables.cjs'],
    },
    'app/testing/answerTypes.generated.ts': {
      plugins: ['./scripts/codegen/answerTypes.cjs'],
    },
    'service/schema.generated.ts': {
      plugins: [{ add: { content: '// @ts-nocheck' } }, 'typescript', 'typescript-resolvers'],
      config: {
        scalars,
        enumsAsTypes: true,
        useTypeImports: true,
        contextType: './context.ts#ServiceContext',
        mappers: serviceMappers(),
        mapperTypeSuffix: 'Mapped',
        makeResolverTypeCallable: true,
        maybeValue: 'T | null | undefined',
        inputMaybeValue: 'T | null',
      },
    },
    'app/': {
      preset: 'near-operation-file',
      presetConfig: {
        baseTypesPath: 'graphql/schema.generated.ts',
        extension: '.generated.ts',
      },
      // Turns off the type check in the generated files. Some of them import the schema's types
      // without using any, which would be an error.
      plugins: [
        { add: { content: '// @ts-nocheck' } },
        'typescript-operations',
        'typed-document-node',
      ],
      config: {
        scalars,
        enumsAsTypes: true,
        useTypeImports: true,
        inlineFragmentTypes: 'mask',
        nonOptionalTypename: false,
        skipTypeNameForRoot: true,
      },
    },
  },
};

export default config;
