import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

// Uses only plain views and fixed values, because this screen appears when nothing else could be
// loaded.
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 40,
    backgroundColor: '#ffffff',
  },
  title: {
    fontFamily: 'ZUDOText-Md',
    fontSize: 28,
    lineHeight: 36,
    color: '#111111',
    textAlign: 'center',
  },
  description: {
    fontFamily: 'ZUDOText-Rg',
    fontSize: 16,
    lineHeight: 24,
    color: '#5c5c5c',
    textAlign: 'center',
    marginTop: 8,
    marginBottom: 24,
  },
  button: {
    backgroundColor: '#111111',
    borderRadius: 9999,
    paddingHorizontal: 32,
    paddingVertical: 12,
  },
  label: { fontFamily: 'ZUDOText-Md', fontSize: 16, lineHeight: 24, color: '#ffffff' },
});

async function hideNativeSplash(): Promise<void> {
  try {
    const { splash } = await import('~/platform/splash/splash');
    await splash.hide();
  } catch {
    // If the code for the splash screen can't be loaded, there is no splash screen to hide.
  }
}

async function restart(): Promise<void> {
  const { restartApp } = await import('./restartApp');
  await restartApp();
}

/** Appears if the app itself could not be loaded. */
export function RootErrorFallback() {
  useEffect(() => void hideNativeSplash());
  return (
    <View style={styles.page}>
      <Text style={styles.title} accessibilityRole="header">
        Hmm... our magic seems to be off
      </Text>
      <Text style={styles.description}>
        Apologies, something unexpected occurred here. Let&apos;s try again.
      </Text>
      <Pressable accessibilityRole="button" style={styles.button} onPress={() => void restart()}>
        <Text style={styles.label}>Reload</Text>
      </Pressable>
    </View>
  );
}
