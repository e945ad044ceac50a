const HANDLED_TYPES = ['RentInquiry'];

/**
 * Whether this version of the app can show the question. The service may send newer types of
 * questions.
 */
export const isHandledInquiry = ({ __typename }: { __typename: string }): boolean =>
  HANDLED_TYPES.includes(__typename);
