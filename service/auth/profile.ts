/** Returns the password exactly as it was typed, including spaces at the start or end. */
export function passwordField(fields: Record<string, unknown>): string {
  const value = fields['password'];
  // Anything but text becomes an empty password, which `passwordProblem` refuses as too short.
  return typeof value === 'string' ? value : '';
}

export function isEmail(text: string): boolean {
  return text.length <= 254 && /^[^\s@<>"]+@[^\s@<>"]+\.[^\s@<>".]+$/.test(text);
}

const MIN_PASSWORD_LENGTH = 6;

export function passwordProblem(password: string): string | null {
  if (password.length < MIN_PASSWORD_LENGTH) {
    return `Password must have at least ${MIN_PASSWORD_LENGTH} characters`;
  }
  return password.length > 200 ? 'Password is too long' : null;
}

export function profileProblem(profile: {
  email: string;
  firstName: string;
  lastName: string;
}): string | null {
  if (!isEmail(profile.email)) return 'Email is invalid';
  if (!isName(profile.firstName)) return 'First name is invalid';
  return isName(profile.lastName) ? null : 'Last name is invalid';
}

export function isName(name: string): boolean {
  // Angle brackets are refused to keep markup out of names, and `\p{Cc}` refuses control
  // characters such as line breaks.
  return name.length >= 1 && name.length <= 50 && !/[<>\p{Cc}]/u.test(name);
}
