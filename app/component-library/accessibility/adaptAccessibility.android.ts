/** Native views take the accessibility properties as they are. */
export const adaptAccessibility = <Props extends object>(props: Props): Props => props;
