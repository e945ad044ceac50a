import { useSaveHeaderButton } from '~/components/header/useSaveHeaderButton';

/** The component form of `useSaveHeaderButton`, for use in JSX. Renders nothing. */
export function HeaderSaveButtonManager(options: Parameters<typeof useSaveHeaderButton>[0]) {
  useSaveHeaderButton(options);
  return null;
}
