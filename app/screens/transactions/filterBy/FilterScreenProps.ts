/**
 * Props of a filter's screen. `Params` contain the current value and a function that receives the
 * new one.
 */
export interface FilterScreenProps<Params> {
  route: { params: Params };
  navigation: { setOptions: (options: { headerTitle: string }) => void };
}
