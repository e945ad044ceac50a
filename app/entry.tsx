import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

const Root = () => <Text>Hello</Text>;

registerRootComponent(Root);
