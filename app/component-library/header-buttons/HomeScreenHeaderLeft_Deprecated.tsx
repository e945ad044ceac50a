/*
 * Places an optional badge next to the settings button; without a badge, the button stands alone.
 */
import type { ReactNode } from 'react';
import { Row } from '../primitives/Row';
import { SettingsDrawerButton_Deprecated } from './SettingsDrawerButton_Deprecated';

export const HomeScreenHeaderLeft_Deprecated = ({ badge }: { badge?: ReactNode }) => (
  <Row alignItems="center" gap={0.25}>
    <SettingsDrawerButton_Deprecated />
    {badge}
  </Row>
);
