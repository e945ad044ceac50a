import { ThemeProvider } from '~/component-library';
import { ErrorBoundary } from '~/navigation/frames/errors/ErrorBoundary';
import { crashReports } from '~/platform/crashReports/crashReports';
import { setTouchIdStatus } from '~/state/slices/appState/setTouchIdStatus';
import { App } from './App';

/**
 * Hides the app's content until the launched app has checked whether it is locked. The check starts
 * only after the first render, which must not show the content of a locked app.
 */
export const beforeFirstRender = (): void => void setTouchIdStatus('loading');

/** Provides a theme for screens outside the user's own theme, such as errors and maintenance. */
function RootApp() {
  return (
    <ThemeProvider theme={{ colorScheme: 'light' }}>
      <ErrorBoundary>
        <App />
      </ErrorBoundary>
    </ThemeProvider>
  );
}

export default crashReports.wrap(RootApp);
