const HANDLED_TYPES = ['RentInquiry'];

/** The service knows kinds of questions that this version of the app can't put. */
export const isHandledInquiry = ({ __typename }: { __typename: string }): boolean =>
  HANDLED_TYPES.includes(__typename);
