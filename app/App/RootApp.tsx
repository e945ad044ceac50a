import { ThemeProvider } from '~/component-library';
import { ErrorBoundary } from '~/navigation/frames/errors/ErrorBoundary';
import { crashReports } from '~/platform/crashReports/crashReports';
import { setTouchIdStatus } from '~/state/slices/appState/setTouchIdStatus';
import { App } from './App';

/**
 * Hides the app's content until the app has checked whether it is locked. Must run before the first
 * render, so that a locked app never shows its content.
 */
export const beforeFirstRender = (): void => void setTouchIdStatus('loading');

/**
 * The light theme applies only to the error and maintenance screens. All other screens use the
 * user's own theme.
 */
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
