import { Input, useForm } from '~/component-library';

/** Returns the value of the selected scenario, and the field in which the user selects it. */
export function useScenario<Value>(
  label: string,
  scenarios: readonly (readonly [name: string, value: Value])[],
  initialValue = scenarios[0]![0],
) {
  const options = scenarios.map(([name]) => ({ value: name, label: name }));
  const { formProps, values } = useForm({
    inputs: { scenario: Input.Select.config({ options, initialValue }) },
    onSubmit: () => undefined,
  });
  const [, value] = scenarios.find(([name]) => name === (values.scenario ?? initialValue))!;
  const field = (
    <Input.Select label={label} formProps={formProps.scenario} disableClearingOfField />
  );
  return [value, field] as const;
}
