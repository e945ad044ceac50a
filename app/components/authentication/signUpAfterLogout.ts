// Whether the sign-up opens after the next logout. A store cannot contain this value, because a
// logout resets all stores.
let isWanted = false;

export function setSignUpAfterLogout(wanted: boolean): void {
  isWanted = wanted;
}

/** Returns the value and resets it, so that only one logout leads to the sign-up. */
export function takeSignUpAfterLogout(): boolean {
  const wanted = isWanted;
  isWanted = false;
  return wanted;
}
