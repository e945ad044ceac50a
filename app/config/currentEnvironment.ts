import { BUILD_VARIABLES } from './buildVariables';
import { isEnvironment, type Environment } from './environments';

const unnamedBuild: Environment = __DEV__ ? 'development' : 'production';

/** Change the name only with `switchEnvironments`, which also stores it. */
export const currentEnvironment: { name: Environment } = {
  name: isEnvironment(BUILD_VARIABLES.ENVIRONMENT) ? BUILD_VARIABLES.ENVIRONMENT : unnamedBuild,
};
