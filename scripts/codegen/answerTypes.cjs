// What a test needs of the schema to write the parts of an answer that it doesn't care about.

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
