// Not kept in a store, because a logout resets all stores, and this value must survive it.
let isWished = false;

export function setOpensSignUpAfterLogout(wish: boolean): void {
  isWished = wish;
}

export function consumeOpensSignUpAfterLogout(): boolean {
  const wish = isWished;
  isWished = false;
  return wish;
}
