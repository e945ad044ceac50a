// Whether the sign-up opens after the next logout. A store cannot contain this value, because a
// logout resets all stores.
let isWished = false;

export function setOpensSignUpAfterLogout(wish: boolean): void {
  isWished = wish;
}

export function consumeOpensSignUpAfterLogout(): boolean {
  const wish = isWished;
  isWished = false;
  return wish;
}
