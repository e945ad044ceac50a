import { CombinedError } from '@urql/core';
import { Component, useState, type ReactNode } from 'react';
import { parseGraphQLError, type ParsedGraphQLError } from '~/graphql/parseGraphQLError';
import { restartApp } from '~/startup/restartApp';
import { logger } from '~/utilities/logger/logger';
import { ErrorScreen, type ErrorScreenKind } from './ErrorScreen';
import { isCodeGone } from './isCodeGone';
import { RetryWhenReachable } from './RetryWhenReachable';

interface BoundaryProps {
  attempts: number;
  onRetry: () => void;
  children: ReactNode;
}

interface BoundaryState {
  hasError: boolean;
  error?: unknown;
  parsedGraphQLError?: ParsedGraphQLError;
}

const FIREWALL_STATUS = 403;

function parse(error: unknown): ParsedGraphQLError | undefined {
  if (!(error instanceof CombinedError)) return undefined;
  try {
    return parseGraphQLError(error) ?? undefined;
  } catch (parseError) {
    logger.error('ErrorBoundary: Failed to parse GraphQL error', { error, parseError });
    return undefined;
  }
}

function classify({ error, parsedGraphQLError }: BoundaryState): [ErrorScreenKind, unknown] {
  if (error instanceof CombinedError && error.networkError) {
    const response = error.response as Response | undefined;
    return [response?.status === FIREWALL_STATUS ? 'firewall' : 'network', error];
  }
  // Treats missing screen code as a network error. In a browser, a screen's code is downloaded when
  // the screen first opens.
  if (error instanceof Error && error.name === 'AsyncRequireError') return ['network', error];
  if (parsedGraphQLError) return ['graphql', parsedGraphQLError];
  return ['client', error];
}

class Boundary extends Component<BoundaryProps, BoundaryState> {
  override state: BoundaryState = { hasError: false };

  static getDerivedStateFromError(error: unknown): BoundaryState {
    return { hasError: true, error, parsedGraphQLError: parse(error) };
  }

  override render(): ReactNode {
    if (!this.state.hasError) return this.props.children;
    const [kind, error] = classify(this.state);
    const { attempts, onRetry } = this.props;
    // Restarts the app if the service no longer has the screen's code. Only the user may trigger
    // this, because a restart loses unsaved text on other screens.
    const tryAgain = async (): Promise<void> =>
      (await isCodeGone(error)) ? restartApp() : onRetry();
    return (
      <>
        {kind === 'network' && <RetryWhenReachable attempts={attempts} onRetry={onRetry} />}
        <ErrorScreen kind={kind} error={error} onRetry={() => void tryAgain()} />
      </>
    );
  }
}

/** Shows an error page in place of a screen that failed. "Try again" mounts the screen again. */
export function ErrorBoundary({ children }: { children: ReactNode }) {
  const [attempt, setAttempt] = useState(0);
  return (
    <Boundary key={attempt} attempts={attempt} onRetry={() => setAttempt(attempt + 1)}>
      {children}
    </Boundary>
  );
}
