/*
 * Renders one verification form for a list of challenges and returns one response per challenge,
 * in the same order. Typed challenges get a required text input, and confirmations show only their
 * prompt.
 */
import { Button, Input, Text, useForm } from '~/component-library';
import type { MfaChallenge, MfaResponseInput } from '~/graphql/schema.generated';
import { ErrorLine } from '../ErrorLine';
import { Step } from '../Step';

interface Props {
  challenges: readonly MfaChallenge[];
  handleSubmit: (responses: MfaResponseInput[]) => void;
  isProcessing: boolean;
  serviceName: string;
  error: string | null;
}

/** The user confirms a `confirmation` outside the app, so there is nothing to type. */
const isTyped = ({ type }: MfaChallenge) => type !== 'confirmation';

export function MFAChallenges({
  challenges,
  handleSubmit,
  isProcessing,
  serviceName,
  error,
}: Props) {
  // Inputs are keyed by challenge ID, so the IDs must be unique within one request.
  const form = useForm({
    inputs: Object.fromEntries(
      challenges
        .filter(isTyped)
        .map(({ id }) => [id, Input.Text.config({ required: 'An answer is required' })]),
    ),
    // A confirmation has no input and so no value, and it is answered with true. A code "123456"
    // plus a confirmation gives the responses "123456" and true.
    onSubmit: (values) =>
      handleSubmit(challenges.map(({ id }) => ({ challengeId: id, response: values[id] ?? true }))),
  });
  return (
    <Step
      title="Verify it’s you"
      description={`${serviceName} needs one more step before it shares your bill.`}
      footer={
        <Button label="Submit" isLoading={isProcessing} onPress={() => void form.handleSubmit()} />
      }
    >
      <ErrorLine text={error} />
      {challenges.flatMap(({ id, type, prompt }) => {
        // Undefined for a confirmation, which is why the input below is conditional.
        const formProps = form.formProps[id];
        return [
          <Text.LabelRegular key={`${id}-prompt`}>{prompt}</Text.LabelRegular>,
          formProps && (
            <Input.Text
              key={id}
              label={type === 'code' ? 'Code' : 'Answer'}
              formProps={formProps}
            />
          ),
        ];
      })}
    </Step>
  );
}
