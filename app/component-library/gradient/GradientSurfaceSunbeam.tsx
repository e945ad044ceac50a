import { LinearGradient } from 'expo-linear-gradient';
import { useHeaderHeight } from '../screen/useHeaderHeight';
import { useTheme } from '../theme/useTheme';
import { diagonal } from './diagonal';

interface Props {
  /**
   * In px. If `includeHeader` is true, the background is taller, so that it also fills the area
   * behind the status bar.
   */
  height?: number | undefined;
  includeHeader?: boolean | undefined;
}

/** The colored background at the top of the home tabs and of the sign-in screen. */
export function GradientSurfaceSunbeam({ height = 275, includeHeader = true }: Props) {
  const { color } = useTheme();
  const headerHeight = useHeaderHeight({ skipAndroid: false });
  return (
    <LinearGradient
      colors={[color('qz-color-surface-sunbeam-start'), color('qz-color-surface-sunbeam-end')]}
      {...diagonal}
      style={{
        position: 'absolute',
        top: 0,
        left: 0,
        width: '100%',
        height: height + (includeHeader ? headerHeight : 0),
      }}
    />
  );
}
