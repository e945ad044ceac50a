import { BackButton_Deprecated } from '~/component-library';
import type { HeaderOptions } from '~/components/header/useHeaderOptions';
import { useHeaderStyles } from '../useHeaderStyles';

/** The header of a flow's inner screens: a centred title behind a back arrow. */
export function useFlowHeader() {
  const { headerPrimary, headerTitleDefault } = useHeaderStyles();
  return ({ navigation }: { navigation: { goBack: () => void } }): HeaderOptions => ({
    headerTitle: '',
    headerTitleAlign: 'center',
    headerStyle: headerPrimary,
    headerTitleStyle: headerTitleDefault,
    headerBackVisible: false,
    headerLeft: () => <BackButton_Deprecated onPress={() => navigation.goBack()} />,
  });
}
