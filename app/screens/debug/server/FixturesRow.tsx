/*
 * Lists the fixtures that the server offers as checkboxes, and imports the ticked ones or deletes
 * all fixture data. The names from the query become the inputs of a form; on submit, the ticked
 * names go to the import mutation, which runs through restartAfter. The import button is disabled
 * while nothing is ticked.
 */
import { useMemo, type ReactNode } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Checkbox, Form, Input, SkeletonLineOfText, useForm } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { deleteFixtureData } from '~/mutations/debug/deleteFixtureData';
import { importFixtures } from '~/mutations/debug/importFixtures';
import { useBusy } from '~/utilities/react/useBusy';
import { pluralize } from '~/utilities/text/pluralize';
import { DebugActionButton } from '../blocks/DebugActionButton';
import { restartAfter } from '../blocks/restartAfter';
import { AvailableFixturesDocument } from './AvailableFixtures.generated';

const FIRST = 'kitchen_sink';

/**
 * Undefined means that the query is still running, and the row then shows skeleton lines. An empty
 * array means that it finished without any names, and no lines are shown, so callers must keep the
 * two apart.
 */
function useImportableFixtures(): string[] | undefined {
  const [{ data, fetching }] = useQuery({ query: AvailableFixturesDocument, isEssential: true });
  return useMemo(() => {
    if (fetching) return undefined;
    // Sorts a copy, because sort works in place and would otherwise reorder the array inside the
    // query result.
    const names = [...(data?.viewer?.availableFixtures ?? [])].sort();
    // Puts the FIRST fixture in front and keeps the others sorted: 'a', 'kitchen_sink', 'z'
    // becomes 'kitchen_sink', 'a', 'z'. If it is not offered, the order stays as it was.
    return [...names.filter((name) => name === FIRST), ...names.filter((name) => name !== FIRST)];
  }, [data, fetching]);
}

const counted = (count: number) => `${count} ${pluralize(count, 'fixture')}`;

/**
 * For { a: true, b: false } this gives ['a']. The button's count and the import both use it, so
 * the number shown matches what is imported.
 */
const chosenOf = (values: Record<string, boolean>) =>
  Object.keys(values).filter((name) => values[name]);

function importChosen(values: Record<string, boolean>): Promise<void> {
  const fixtures = chosenOf(values);
  trackEvent('Fixture Import Button Pressed', { fixtureCount: fixtures.length });
  const title = `Importing ${counted(fixtures.length)}...`;
  return restartAfter(() => importFixtures({ fixtures }), { title, canClose: true });
}

const deleteAll = () =>
  restartAfter(() => deleteFixtureData({}), {
    title: 'Deleting all fixture data',
    canClose: false,
  });

/**
 * Receives the import button as an element, because it appears twice, above and below the list,
 * which keeps it within reach when the list is long.
 */
function FixturesRowContainer(props: { importButton: ReactNode; children: ReactNode }) {
  const [, run] = useBusy();
  return (
    <Box p={2}>
      <Form>
        {props.importButton}
        <DebugActionButton
          label="Delete all fixture data"
          variant="warning"
          width="full-width"
          onPress={() => void run(deleteAll)}
        />
        {props.children}
        {props.importButton}
      </Form>
    </Box>
  );
}

export function FixturesRow() {
  const names = useImportableFixtures();
  const { formProps, values, handleSubmit } = useForm({
    inputs: Object.fromEntries((names ?? []).map((name) => [name, Input.Checkbox.config()])),
    onSubmit: importChosen,
  });
  const count = chosenOf(values).length;

  return (
    <FixturesRowContainer
      importButton={
        <DebugActionButton
          label={`Import ${count === 0 ? 'fixtures' : counted(count)}`}
          variant="primary"
          width="full-width"
          isDisabled={count === 0}
          onPress={() => void handleSubmit()}
        />
      }
    >
      {names?.map((name) => {
        // The form's inputs are built from these same names, which is what the non-null assertion
        // relies on.
        const { value, onChange } = formProps[name]!;
        return <Checkbox key={name} label={name} isChecked={value} onChange={onChange} />;
      }) ?? [1, 2, 3, 4].map((line) => <SkeletonLineOfText key={line} />)}
    </FixturesRowContainer>
  );
}
