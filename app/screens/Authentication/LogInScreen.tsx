/*
 * Keeps the typed email and password in its own state and passes both, exactly as typed, to
 * `loginEmail` when the button is pressed. The returned promise is dropped with `void`, so nothing
 * here acts on the outcome.
 */
import { useState } from 'react';
import { TextInput } from 'react-native';
import { Box, Button, Text } from '~/component-library';
import { loginEmail } from '~/state/slices/session/loginEmail';

export function LogInScreen() {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  return (
    <Box flex={1} justifyContent="center" p={3} gap={2} backgroundColor="qz-color-surface-default">
      <Text.HeadingLarge accessibilityRole="header">Log in</Text.HeadingLarge>
      <TextInput accessibilityLabel="Email" value={email} onChangeText={setEmail} />
      <TextInput
        accessibilityLabel="Password"
        value={password}
        onChangeText={setPassword}
        secureTextEntry
      />
      <Button label="Log in" onPress={() => void loginEmail({ email, password })} />
    </Box>
  );
}
