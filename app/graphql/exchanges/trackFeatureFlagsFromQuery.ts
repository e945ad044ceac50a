import type { Operation } from '@urql/core';
import { monitoring } from '~/platform/monitoring/monitoring';

/**
 * A part of a GraphQL query, such as a field. Contains only the properties that this module reads.
 */
interface Selection {
  kind: string;
  name?: { value: string };
  alias?: { value: string };
  selectionSet?: { selections: readonly Selection[] };
}

type Cohorts = Record<string, { slug?: string | null } | null | undefined>;

const VIEWER_COHORTS = ['cohort', 'dynamicCohort'];
const DEVICE_COHORTS = ['deviceCohort', 'dynamicDeviceCohort'];

const responseKeysOf = (selections: readonly Selection[], names: string[]): string[] =>
  selections
    .filter(({ kind, name }) => kind === 'Field' && names.includes(name?.value ?? ''))
    .map(({ alias, name }) => (alias ?? name)?.value ?? '');

function recordFlag(slug: string | null | undefined): void {
  const [flag, value] = slug?.split('_') ?? [];
  if (flag && value) monitoring.addFeatureFlagEvaluation(flag, value);
}

/** Reports to monitoring which experiment variants a query's response contains. */
export function trackFeatureFlagsFromQuery(operation: Operation, data: unknown): void {
  if (operation.kind !== 'query' || !data) return;
  const definition = operation.query.definitions[0] as Selection | undefined;
  if (definition?.kind !== 'OperationDefinition') return;
  const selections = definition.selectionSet?.selections ?? [];
  const first = selections[0];
  if (first?.kind !== 'Field') return;

  const isViewer = first.name?.value === 'viewer';
  const keys = isViewer
    ? responseKeysOf(first.selectionSet?.selections ?? [], VIEWER_COHORTS)
    : responseKeysOf(selections, DEVICE_COHORTS);
  if (!keys.length) return;

  const cohorts = isViewer ? (data as { viewer: Cohorts }).viewer : (data as Cohorts);
  for (const key of keys) recordFlag(cohorts[key]?.slug);
}
