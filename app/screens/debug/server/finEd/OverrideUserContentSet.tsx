/*
 * Replaces the content set of the user with a typed, comma separated list of IDs. The form holds
 * the text, and the confirm button of `ConfirmChange` submits it through `handleSubmit`, so the
 * field needs no submit button of its own.
 */
import { Box, Input, useForm } from '~/component-library';
import { overrideUserContentSet } from '~/mutations/debug/overrideUserContentSet';
import { forDebugUsers } from '../../blocks/forDebugUsers';
import { ConfirmChange } from './ConfirmChange';

interface Props {
  /**
   * Undefined when the opening screen has no content set. The default then gives the form an empty
   * text to start from.
   */
  currContentSet?: string | undefined;
  refetch: () => void;
  onClose: () => void;
}

export const OverrideUserContentSet = forDebugUsers(function OverrideUserContentSet({
  currContentSet = '',
  refetch,
  onClose,
}: Props) {
  const { formProps, handleSubmit } = useForm({
    inputs: { ids: Input.Text.config({ initialValue: currContentSet }) },
    async onSubmit({ ids }) {
      // Spaces around the commas do no harm: "101, 102" is sent as "101" and "102". The IDs stay
      // strings, and their order is the typed one.
      await overrideUserContentSet({ newContentSet: ids.split(',').map((id) => id.trim()) });
      // Waits for the mutation, so that the reload already sees the new set. A failed mutation
      // skips it.
      refetch();
    },
  });

  return (
    <Box p={2}>
      <ConfirmChange
        heading="Override a users current content set"
        paragraphs={[
          'In order to reinstate content that has previously been viewed or marked stale, you must reset those states first.',
          'New content set should be in comma delimited format (e.g. "101,102,103")',
        ]}
        confirmLabel="Save"
        onConfirm={handleSubmit}
        success="Successfully updated content set"
        onClose={onClose}
      >
        <Input.Text
          label="New Content Set"
          placeholder={currContentSet}
          returnKeyType="done"
          autoCapitalize="none"
          autoCorrect={false}
          formProps={formProps.ids}
        />
      </ConfirmChange>
    </Box>
  );
});
