import { Autocomplete, Box, Link, Row, ServiceLogo } from '~/component-library';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';

import { ServiceSearchResultsV2Document } from './ServiceAutocomplete.generated';
import {
  EMPTY_SERVICE,
  isChosenService,
  serializeServiceOrQuery,
  serviceAutocompleteConfig,
  type ServiceFormProps,
} from './serviceAutocompleteConfig';
import { ServiceSearchResult } from './ServiceSearchResult';

interface Props {
  formProps: ServiceFormProps;
  placeholder?: string | undefined;
  serviceTypes?: string[] | undefined;
}

/**
 * An input for the name of a bill. It suggests known services while the user types, but accepts any
 * name.
 */
export function ServiceAutocomplete({
  formProps: { value, error, onChange },
  placeholder = 'What do you call this bill?',
  serviceTypes,
}: Props) {
  const [{ data }] = useQuery({
    query: ServiceSearchResultsV2Document,
    variables: { query: value.name, serviceTypes },
    pause: value.name === '',
    // Does not set `isEssential`, because a failed search would then replace the whole form with an
    // error screen.
  });
  const results = useMemoizedNodesFromConnection(data?.viewer?.allServices);

  return (
    <Box>
      <Autocomplete
        label="Name"
        placeholder={placeholder}
        value={value.name}
        error={error}
        hideIndicator
        results={results}
        keyExtractor={serializeServiceOrQuery}
        renderResult={(service) => <ServiceSearchResult service={service} />}
        onChange={(name) => onChange({ name: name ?? '' })}
        onPressResult={onChange}
        onPressEmptyResult={(name) => onChange({ name })}
      />
      {isChosenService(value) && (
        <Row alignItems="center" gap={1} mt={1.5} ml={2}>
          <ServiceLogo service={value} size={24} />
          <Link label="Detach from service" onPress={() => onChange(EMPTY_SERVICE)} />
        </Row>
      )}
    </Box>
  );
}

ServiceAutocomplete.config = serviceAutocompleteConfig;
