// Writes a table of the schema's types. Tests use it to generate the parts of a response that they
// do not define.

const table = (entries) => JSON.stringify(Object.fromEntries(entries), null, 2);

module.exports.plugin = (schema) => {
  const types = Object.values(schema.getTypeMap()).filter(({ name }) => !name.startsWith('__'));
  const fieldTypes = types
    .filter((type) => type.getFields && type.getInterfaces)
    .map((type) => [
      type.name,
      Object.fromEntries(
        Object.values(type.getFields()).map((field) => [field.name, String(field.type)]),
      ),
    ]);
  const enumValues = types
    .filter((type) => type.getValues)
    .map((type) => [type.name, type.getValues().map(({ name }) => name)]);

  return [
    `export const fieldTypes: Record<string, Record<string, string>> = ${table(fieldTypes)};`,
    `export const enumValues: Record<string, string[]> = ${table(enumValues)};`,
  ].join('\n\n');
};
