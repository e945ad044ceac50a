import type { ColorName } from '~/component-library';

const ERROR = { textColor: 'qz-component-input-text-error' } as const satisfies Record<
  string,
  ColorName
>;

/** Returns the text color for a message about a connection, or undefined for the default color. */
export const useColorsFromSeverity = (severity: string | null | undefined) =>
  severity === 'danger' || severity === 'warning' ? ERROR : undefined;
