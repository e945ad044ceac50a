// Kept outside every store: it has to outlive the logout that resets them.
let isWished = false;

/** Whether the next signed-out app is to open with the sign-up form. */
export function setSignUpWish(wish: boolean): void {
  isWished = wish;
}

export function takeSignUpWish(): boolean {
  const wish = isWished;
  isWished = false;
  return wish;
}
