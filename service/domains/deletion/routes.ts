/*
 * Lets signed-in users delete their own account. The checks run from identity to ownership,
 * household and unsettled money, and the first that fails decides the status.
 */
import { catchUp } from '../../catchUp.ts';
import { contextFor, requireHousehold } from '../../context.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { rolesOf } from '../profile/rolesOf.ts';
import { deleteUser, selfDeleteIssues } from './deleteUser.ts';

const refusal = (status: number, message: string): Answer => ({
  status,
  json: { status: 'error', message },
});

function deleteAccount({ service, identity: { userId }, fields }: RestRequest): Answer {
  if (!userId) return refusal(401, 'unauthorized');
  const context = contextFor(service, userId);
  catchUp(context);
  // The app sends either the user's id or their row number, so the service accepts both.
  const named = fields['user_id'];
  // The comparison is strict, so a request without `user_id` is refused too.
  if (named !== userId && named !== rolesOf(context).number)
    return refusal(403, 'Only your own account can be deleted');
  // The two ids differ for a partner who has joined another person's household.
  if (requireHousehold(context) !== userId)
    return refusal(403, 'Unlink from the shared account first');
  // `deleteUser` does not check for open issues itself, so this must come first.
  if (selfDeleteIssues(context).length > 0)
    return refusal(409, 'Something needs to be taken care of first');
  deleteUser(context);
  return { json: { status: 'ok' } };
}

const routes: Route[] = [
  { method: 'POST', path: '/client-api/delete-account', handler: deleteAccount },
];

export default routes;
