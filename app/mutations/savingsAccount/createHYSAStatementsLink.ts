/*
 * Defines the mutation that creates a link to the HYSA statements.
 */
import { createMutation } from '~/graphql/createMutation';
import { CreateHysaStatementsLinkDocument } from './CreateHYSAStatementsLink.generated';

export const createHYSAStatementsLink = createMutation(() => ({
  query: CreateHysaStatementsLinkDocument,
  // Callers pass nothing, and the request has no variables.
  wrap: (run) => () => run({}),
}));
