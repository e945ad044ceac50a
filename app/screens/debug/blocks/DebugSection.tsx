import { Component, type ReactNode } from 'react';
import { BannerInline, Box, ContentRowExpandable, Spinner } from '~/component-library';
import { logger } from '~/utilities/logger/logger';

interface Props {
  label: string;
  children: ReactNode;
}

/**
 * Limits a failure to its section, because the debug menu is needed most when something is broken.
 */
class SectionBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    logger.error('A debug section failed', { error, section: this.props.label });
  }

  override render(): ReactNode {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <BannerInline
        m={2}
        variant="systemWarning"
        icon="errorOutline"
        body="This section didn’t load."
        link={{ label: 'Try again', onPress: () => this.setState({ hasFailed: false }) }}
      />
    );
  }
}

/**
 * A section that creates its content only when the user opens it, so that closed sections load no
 * data.
 */
export const DebugSection = ({ label, children }: Props) => (
  <ContentRowExpandable label={{ text: label, weight: 'medium' }} hasBorderWhenOpen>
    <SectionBoundary label={label}>{children}</SectionBoundary>
  </ContentRowExpandable>
);

export const SectionSpinner = () => (
  <Box p={3} alignItems="center">
    <Spinner />
  </Box>
);
