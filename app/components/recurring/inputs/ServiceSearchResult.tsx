/*
 * Draws one suggestion of the bill name input: a service's logo beside its name, which is cut to a
 * single line. The row has no press handler of its own, so the list around it must handle presses.
 */
import { Row, ServiceLogo, Text } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';

import { ServiceSearchResult_ServiceFragmentDoc } from './ServiceAutocomplete.generated';

interface Props {
  service: FragmentType<typeof ServiceSearchResult_ServiceFragmentDoc>;
}

export function ServiceSearchResult(props: Props) {
  const service = getFragment(ServiceSearchResult_ServiceFragmentDoc, props.service);
  return (
    <Row alignItems="center" gap={1.5} ph={2} pv={1} bb={1} borderColor="qz-color-border-default">
      <ServiceLogo service={service} />
      <Text.ParagraphRegular flex={1} weight="medium" numberOfLines={1}>
        {service.name}
      </Text.ParagraphRegular>
    </Row>
  );
}
