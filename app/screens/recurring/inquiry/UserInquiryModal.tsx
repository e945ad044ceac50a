/*
 * Keeps the ids of answered inquiries in state and shows the first one that is left. After the
 * last answer, it asks the parent to close the modal.
 */
import { useState } from 'react';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { isHandledInquiry } from '~/models/recurring/isHandledInquiry';
import { UserInquiriesFragmentDoc } from './UserInquiries.generated';
import { RentInquiry } from './RentInquiry';

interface Props {
  userInquiries: FragmentType<typeof UserInquiriesFragmentDoc>;
  onRequestClose: () => void;
}

/**
 * Asks the user one question after another about their charges, for example which one is their
 * rent.
 */
export function UserInquiryModal({ userInquiries: viewer, onRequestClose }: Props) {
  const [completed, setCompleted] = useState<string[]>([]);
  // Inquiries that `isHandledInquiry` rejects are dropped here, so they do not block the ones
  // after them.
  const open = getFragment(UserInquiriesFragmentDoc, viewer)
    .userInquiries.filter(isHandledInquiry)
    .filter(({ id }) => !completed.includes(id));
  const [active] = open;
  if (!active) return null;

  const complete = (id: string): void => {
    setCompleted([...completed, id]);
    // `open` still contains the inquiry that was just answered, so a length of 1 means that none
    // is left.
    if (open.length === 1) onRequestClose();
  };
  // The key mounts a new form for each inquiry. Without it, the choice made for the previous one
  // would carry over.
  return <RentInquiry key={active.id} rentInquiry={active} onComplete={complete} />;
}
