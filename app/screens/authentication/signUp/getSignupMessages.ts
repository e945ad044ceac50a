/**
 * What a refused sign-up says, in the order of the form. An e-mail that is taken already has an
 * alert of its own.
 */
export function getSignupMessages(errors: Record<string, string> | null): string[] {
  if (!errors) return [];
  return ['name', 'email', 'confirmEmail', 'password', 'form'].flatMap((field) => {
    const message = errors[field];
    return message && !message.includes('already exist') ? [message] : [];
  });
}
