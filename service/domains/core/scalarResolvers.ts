/*
 * Checks the custom scalars of the schema on input and passes valid values on unchanged. Each one
 * is built from a name and a test, and a value that fails the test is refused with status 400.
 */
import { GraphQLScalarType } from 'graphql';
import { DateTime } from 'luxon';
import { ServiceError } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';

function scalar(name: string, isValid: (value: unknown) => boolean): GraphQLScalarType {
  return new GraphQLScalarType({
    name,
    // Values written directly in a query come here too, because GraphQL's default literal parser
    // calls parseValue.
    parseValue(value) {
      if (isValid(value)) return value;
      throw new ServiceError('VALIDATION_FAILED', `${name} is invalid`, { status: 400 });
    },
  });
}

/** Allows only the years 1000 to 3999, so that dates calculated from them are also valid. */
const isTime = (form: RegExp) => (value: unknown) =>
  typeof value === 'string' &&
  form.test(value) &&
  value >= '1000' &&
  value < '4000' &&
  DateTime.fromISO(value, { zone: 'utc' }).isValid;

/**
 * The patterns check only the form. 2027-02-30 matches the first one and is refused by Luxon.
 */
const resolvers: Resolvers = {
  Date: scalar('Date', isTime(/^\d{4}-\d\d-\d\d$/)),
  DateTime: scalar('DateTime', isTime(/^\d{4}-\d\d-\d\dT.+(Z|[+-]\d\d:\d\d)$/)),
  Cents: scalar('Cents', Number.isSafeInteger),
};

export default resolvers;
