// Not kept in a store, because a logout resets all stores, and this value must survive it.
let isWished = false;

/** Sets whether the app opens the sign-up form after the next logout. */
export function setOpensSignUpAfterLogout(wish: boolean): void {
  isWished = wish;
}

export function consumeOpensSignUpAfterLogout(): boolean {
  const wish = isWished;
  isWished = false;
  return wish;
}
