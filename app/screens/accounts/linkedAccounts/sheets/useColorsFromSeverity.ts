import type { ColorName } from '~/component-library';

const ERROR = { textColor: 'qz-component-input-text-error' } as const satisfies Record<
  string,
  ColorName
>;

/** The text colour for what a connection has to say; nothing where the usual one will do. */
export const useColorsFromSeverity = (severity: string | null | undefined) =>
  severity === 'danger' || severity === 'warning' ? ERROR : undefined;
