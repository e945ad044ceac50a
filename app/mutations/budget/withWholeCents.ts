/*
 * Lets a budget mutation take its bare input and passes the named fields through
 * ensureIntegerFields before sending.
 */
import type { RunMutation } from '~/graphql/createMutation';
import { ensureIntegerFields } from '~/utilities/money/ensureIntegerFields';

/**
 * NoInfer makes run alone decide the input type, so a misspelt field name fails to compile.
 */
export const withWholeCents =
  <Data, Input extends object>(
    run: RunMutation<Data, { input: Input }>,
    logPrefix: string,
    fields: readonly (keyof NoInfer<Input> & string)[],
  ) =>
  (input: Input) =>
    run({ input: ensureIntegerFields(input, fields, { shouldLog: true, logPrefix }) });
