const { existsSync, readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');

const domains = path.join(__dirname, '../../service/domains');

/** What stands behind the schema's types: each `export type` of a domain's `mappers.ts`, by name. */
function serviceMappers() {
  const mappers = {};
  for (const domain of readdirSync(domains)) {
    const file = path.join(domains, domain, 'mappers.ts');
    if (!existsSync(file)) continue;
    for (const [, name] of readFileSync(file, 'utf8').matchAll(
      /^export (?:type|interface) (\w+)/gm,
    )) {
      if (mappers[name]) throw new Error(`${file}: ${name} is already in ${mappers[name]}`);
      mappers[name] = `./domains/${domain}/mappers.ts#${name}`;
    }
  }
  return mappers;
}

module.exports = { serviceMappers };
