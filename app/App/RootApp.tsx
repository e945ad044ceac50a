import { ThemeProvider } from '~/component-library';
import { ErrorBoundary } from '~/navigation/frames/errors/ErrorBoundary';
import { crashReports } from '~/platform/crashReports/crashReports';
import { App } from './App';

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
