/*
 * Builds header options whose back button calls `goBack` on the given navigation.
 */
import { BackButton_Deprecated } from '~/component-library';

export const withBackButton = ({ navigation }: { navigation: { goBack: () => void } }) => ({
  headerLeft: () => <BackButton_Deprecated onPress={() => navigation.goBack()} />,
});
