import { ThemeProvider } from '~/component-library';
import { ErrorBoundary } from '~/navigation/frames/errors/ErrorBoundary';
import { crashReports } from '~/platform/crashReports/crashReports';
import { setTouchIdStatus } from '~/state/slices/appState/setTouchIdStatus';
import { App } from './App';

/** It is drawn before the check at launch begins: a locked app must not be in it. */
export const beforeFirstPicture = (): void => void setTouchIdStatus('loading');

/** Screens that stand outside the user's own theme (errors, maintenance) still get one. */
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
