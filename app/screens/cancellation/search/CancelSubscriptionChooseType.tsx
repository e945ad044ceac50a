/*
 * Asks which kind of service the user wants to cancel. A press on a listed label opens the
 * not-cancellable screen with that label, while "Other" hands the form parameters it received,
 * unchanged, to the cancellation form.
 */
import { ContentRow, ScreenTitle, ScrollBox } from '~/component-library';
import { nonCancellableServiceLabels } from '~/models/cancellation/names';
import type {
  FormParams,
  NavigationTo,
} from '~/navigation/helpers/cancellation/cancellationParams';
import { CHEVRON } from '../CHEVRON';

/**
 * The rest parameter gathers the navigation callbacks, and formProps is kept apart because only
 * the "Other" row needs it.
 */
export const CancelSubscriptionChooseType = ({
  formProps,
  ...go
}: NavigationTo<'Form' | 'NotCancellable'> & { formProps: FormParams }) => (
  <ScrollBox safeBottom>
    <ScreenTitle ph={3} pt={1} pb={2} title="What type of service is this?" />
    {nonCancellableServiceLabels.map((serviceType) => (
      <ContentRow
        key={serviceType}
        border
        label={serviceType}
        indicator={CHEVRON}
        onPress={() =>
          go.navigateToCancelSubscriptionNotCancellable({
            type: 'unsupportedServiceType',
            serviceType,
          })
        }
      />
    ))}
    <ContentRow
      label="Other"
      indicator={CHEVRON}
      onPress={() => go.navigateToCancelSubscriptionForm(formProps)}
    />
  </ScrollBox>
);
