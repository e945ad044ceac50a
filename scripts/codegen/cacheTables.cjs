// Writes what the client's cache needs from the schema: the types of each interface and union, and
// the fields that contain money.

const isMoney = ({ name, type }) => {
  // Removes list brackets and non-null marks, so that `[Cents!]!` also counts as `Cents`.
  const scalar = String(type).replace(/[[\]!]/g, '');
  // A `Cents` field counts under any name, but an `Int` field only if its name suggests money:
  // `totalAmount` does, `count` does not.
  return scalar === 'Cents' || (scalar === 'Int' && /amount|balance|cents/i.test(name));
};

const table = (entries) => JSON.stringify(Object.fromEntries(entries), null, 2);

module.exports.plugin = (schema) => {
  const types = Object.values(schema.getTypeMap()).filter(({ name }) => !name.startsWith('__'));
  // Types without a definition in the schema's source, such as built-in scalars, yield `undefined`
  // here and so land in neither table.
  const kindOf = (type) => type.astNode?.kind;
  const abstract = types.filter((type) =>
    ['InterfaceTypeDefinition', 'UnionTypeDefinition'].includes(kindOf(type)),
  );
  const roots = [schema.getQueryType(), schema.getMutationType(), schema.getSubscriptionType()];
  const objects = types.filter(
    (type) => kindOf(type) === 'ObjectTypeDefinition' && !roots.includes(type),
  );

  const possibleTypes = abstract.map((type) => [
    type.name,
    schema.getPossibleTypes(type).map(({ name }) => name),
  ]);
  // Leaves out types without money fields, so a lookup in this table can give `undefined`.
  const moneyFields = objects
    .map((type) => [
      type.name,
      Object.values(type.getFields())
        .filter(isMoney)
        .map(({ name }) => name),
    ])
    .filter(([, fields]) => fields.length);

  return [
    `export const possibleTypes: Record<string, string[]> = ${table(possibleTypes)};`,
    `export const moneyFields: Record<string, string[]> = ${table(moneyFields)};`,
  ].join('\n\n');
};
