import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { FieldMessage } from '../form/FieldMessage';
import { Box } from '../primitives/Box';
import { HostView } from '../primitives/HostView';
import { Row } from '../primitives/Row';

const message = {
  accessibilityLiveRegion: 'polite',
  children: <Text>Wrong code</Text>,
} as const;

test.each([
  ['a field', () => <FieldMessage message="Wrong code" />],
  ['a box', () => <Box mt={1} {...message} />],
  ['a row', () => <Row {...message} />],
  ['a plain view', () => <HostView {...message} />],
])('the message of %s has a native view, without which TalkBack stays silent', async (_, Shown) => {
  await render(<Shown />);
  const region = screen.getByText('Wrong code').parent!;
  expect(region.props).toMatchObject({
    accessibilityLiveRegion: 'polite',
    collapsable: false,
  });
});
