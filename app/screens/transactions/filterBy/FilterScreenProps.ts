/** `Params` contains the filter's current value, and a function that receives the user's choice. */
export interface FilterScreenProps<Params> {
  route: { params: Params };
  navigation: { setOptions: (options: { headerTitle: string }) => void };
}
