/*
 * Supplies examples of selects, radio groups, address fields and search inputs. Fields that should
 * respond to the user are connected to a real form through `useForm`, which needs a component
 * because it is a hook. States that must stay put, such as an error, skip the form and get
 * hand-written `formProps` instead. The option lists are module constants, so they keep their
 * identity between renders.
 */
import { Form } from '../form/Form';
import { InputGroup } from '../form/InputGroup';
import { useForm } from '../form/useForm';
import { Icon } from '../icons/Icon';
import { Input } from '../input/Input';
import { HeaderSearchInput } from '../search-input/HeaderSearchInput';
import { Box } from '../primitives/Box';
import type { GalleryFamily } from './GalleryFamily';
import { OnCover } from './OnCover';

/**
 * The initial values 'weekly' and 'monthly' used below refer to `value`, not to `label`, so both
 * must stay in this list.
 */
const OFTEN = [
  { value: 'weekly', label: 'Weekly', icon: <Icon name="calendarToday" /> },
  { value: 'monthly', label: 'Monthly', icon: <Icon name="calendarToday" /> },
];
const STATES = [
  { value: 'IL', label: 'Illinois' },
  { value: 'NY', label: 'New York' },
];
/**
 * `state` holds the short code, in the same form as the values in `STATES`.
 */
const ADDRESS = {
  street: '12 Elm St',
  aptNo: '4B',
  city: 'Springfield',
  state: 'IL',
  zip: '62701',
};

const ignore = () => {};
/**
 * The common part of `formProps` for fields outside a form. Each use spreads it first and then
 * adds a `value`, and where needed an `error`. Since `onChange` does nothing, the value passed in
 * stays the same whatever the user picks.
 */
const settled = { onChange: ignore, options: OFTEN };

/**
 * Pairs fields that have an initial value with fields of the same kind that have none, so the
 * filled and the empty look can be compared.
 */
function Fields() {
  // Each key here returns as a key of `formProps`. The `config` and the rendered component must be
  // of the same kind, for example `Input.Address.config` with `Input.Address`. There is no submit
  // button, so `onSubmit` has nothing to do.
  const { formProps } = useForm({
    inputs: {
      empty: Input.Select.config({ options: OFTEN }),
      chosen: Input.Select.config({ options: OFTEN, initialValue: 'monthly' }),
      state: Input.Select.config({ options: STATES, initialValue: 'IL', required: 'Required' }),
      zip: Input.Text.config({ initialValue: '62701' }),
      radio: Input.Radio.config({ options: OFTEN, initialValue: 'weekly' }),
      address: Input.Address.config({ initialValue: ADDRESS }),
      noAddress: Input.Address.config(),
    },
    onSubmit: ignore,
  });
  return (
    <Form>
      <Input.Select label="How often" formProps={formProps.empty} />
      <Input.Select label="How often" title="How often" formProps={formProps.chosen} />
      <InputGroup>
        <Input.Select size={7} label="State" formProps={formProps.state} />
        <Input.Text size={5} label="Zip" formProps={formProps.zip} />
      </InputGroup>
      <Input.Radio label="Frequency" formProps={formProps.radio} />
      <Input.Address label="Address" formProps={formProps.address} />
      <Input.Address label="Address" placeholder="Tap to enter" formProps={formProps.noAddress} />
    </Form>
  );
}

/**
 * `value: null` means that nothing is chosen, which lets the third select show its placeholder
 * together with an error. The error is set directly, so no validation has to run first.
 */
export const family: GalleryFamily = {
  title: 'Choices',
  variants: {
    fields: <Fields />,
    'with an icon, disabled, wrong': (
      <Box gap={2}>
        <Input.Select
          label="How often"
          formProps={{ ...settled, value: 'weekly', showSelectedIcon: true }}
        />
        <Input.Select label="How often" disabled formProps={{ ...settled, value: 'weekly' }} />
        <Input.Select
          label="How often"
          placeholder="Choose one"
          formProps={{ ...settled, value: null, error: 'Please choose how often' }}
        />
      </Box>
    ),
    search: (
      <Box gap={2}>
        <HeaderSearchInput placeholder="Search categories" />
        <HeaderSearchInput initialValue="Coffee" onFilterPress={ignore} />
        <HeaderSearchInput initialValue="Coffee" isLoading showIcon={false} />
      </Box>
    ),
    'search on the cover': (
      <OnCover>
        <HeaderSearchInput
          variant="clear"
          placeholder="Search my transactions"
          onFilterPress={ignore}
        />
        <HeaderSearchInput variant="clear" initialValue="Coffee" />
      </OnCover>
    ),
  },
};
