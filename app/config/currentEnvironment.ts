import { BUILD_VARIABLES } from './buildVariables';
import { isEnvironment, type Environment } from './environments';

const unnamedBuild: Environment = __DEV__ ? 'development' : 'production';

/** Only `switchEnvironments` may change it. */
export const currentEnvironment: { name: Environment } = {
  name: isEnvironment(BUILD_VARIABLES.ENVIRONMENT) ? BUILD_VARIABLES.ENVIRONMENT : unnamedBuild,
};
