/*
 * Starts the gallery as an app: the query string, read once at load, picks the families and the
 * first colour scheme, and the tree built from them is registered as the root.
 */
import { registerRootComponent } from 'expo';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { loadFonts } from '../fonts/loadFonts';
import { OverlayHost } from '../overlay/OverlayHost';
import { setMaxFontSizeMultiplier } from '../text/maxFontSizeMultiplier';
import { Gallery } from './Gallery';
import { families } from './families';

/**
 * Without a `location` object the query is empty, which gives the light scheme and the whole list.
 */
const query = new URLSearchParams(globalThis.location?.search ?? '');

/**
 * `?scheme=dark&family=Buttons` shows a single family in dark mode. `?without=Buttons` shows all
 * others.
 */
const wanted = query.get('family');
const unwanted = query.getAll('without');
/**
 * `family` wins over `without`. Titles are compared exactly, so `?family=buttons` misses `Buttons`
 * and leaves an empty list.
 */
const shown = families.filter(({ title }) =>
  wanted ? title === wanted : !unwanted.includes(title),
);

setMaxFontSizeMultiplier(2);
void loadFonts();

const Root = () => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <SafeAreaProvider>
      <OverlayHost>
        <Gallery
          initialScheme={query.get('scheme') === 'dark' ? 'dark' : 'light'}
          families={shown}
        />
      </OverlayHost>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

registerRootComponent(Root);
