/*
 * Asks for the name of a provider once the type of bill is known, and starts the negotiation with
 * the answer. The form passes the answer to `beginFlow` first and navigates afterwards. A provider
 * picked from the suggestions leads to the fork screen, and free text leads to the bill upload.
 */
import { Button, useForm } from '~/component-library';
import { ServiceAutocomplete } from '~/components/recurring/inputs/ServiceAutocomplete';
import { isChosenService } from '~/components/recurring/inputs/serviceAutocompleteConfig';
import type { BeginFlow } from '../BillNegotiationData';
import { Step } from '../Step';

interface Props {
  serviceDescription: string;
  beginFlow: BeginFlow;
  navigateToBillNegotiationFork: () => void;
  navigateToBillNegotiationUpload: () => void;
}

const SERVICE_TYPES = ['bill'];

export function BillNegotiationOtherService({
  serviceDescription,
  beginFlow,
  navigateToBillNegotiationFork,
  navigateToBillNegotiationUpload,
}: Props) {
  const { formProps, handleSubmit } = useForm({
    inputs: { service: ServiceAutocomplete.config({ required: false }) },
    onSubmit: ({ service }) => {
      // Text that was typed but not picked has no id. Typing “Acme” gives a `serviceId` of null
      // with the name “Acme”, and the upload comes next.
      const serviceId = isChosenService(service) ? service.id : null;
      beginFlow({ serviceId, serviceName: service.name, serviceDescription });
      if (serviceId) navigateToBillNegotiationFork();
      else navigateToBillNegotiationUpload();
    },
  });
  return (
    <Step
      title="What’s your service?"
      description={`Enter the name of the ${serviceDescription.toLowerCase()} bill you would like us to negotiate.`}
      footer={<Button label="Continue" onPress={() => void handleSubmit()} />}
    >
      <ServiceAutocomplete
        formProps={formProps.service}
        placeholder="Service name"
        serviceTypes={SERVICE_TYPES}
      />
    </Step>
  );
}
