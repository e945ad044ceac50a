const { default: Runtime } = require('jest-runtime');

/** By their paths. The runner would read and check each module anew for every test file that loads it. */
const texts = new Map();
texts.clear = () => undefined;
const transformed = new Map();

module.exports = class extends Runtime {
  constructor(config, environment, resolver, transformer, _, ...others) {
    const transform = transformer.transform.bind(transformer);
    transformer.transform = (file, ...given) => {
      const result = transformed.get(file) ?? transform(file, ...given);
      transformed.set(file, result);
      return result;
    };
    super(config, environment, resolver, transformer, texts, ...others);
  }
};
