/** Whether a money field accepts cents, always shows cents, or accepts only whole dollars. */
export type CentsMode = 'allowed' | 'always' | 'never';
