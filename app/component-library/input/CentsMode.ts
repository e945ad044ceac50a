/** Whether a money field takes cents, always shows them, or holds whole dollars. */
export type CentsMode = 'allowed' | 'always' | 'never';
