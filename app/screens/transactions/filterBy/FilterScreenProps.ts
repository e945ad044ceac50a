/** What a filter's own screen gets: its starting value and where to hand the new one. */
export interface FilterScreenProps<Params> {
  route: { params: Params };
  navigation: { setOptions: (options: { headerTitle: string }) => void };
}
