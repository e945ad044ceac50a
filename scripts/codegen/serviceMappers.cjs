const { existsSync, readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');

const domains = path.join(__dirname, '../../service/domains');

/**
 * Maps types of the schema to the service's own types with the same names, which each domain
 * exports from `mappers.ts`.
 */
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
