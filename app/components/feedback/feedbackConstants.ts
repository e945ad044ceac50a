/**
 * The order here is the order on the screen. `FaceName` follows from this list.
 */
export const FACES_NAMES = ['heart_eyes', 'smiley', 'unamused', 'angry'] as const;

export type FaceName = (typeof FACES_NAMES)[number];

export const POSITVE_EMOJIS: ReadonlySet<string> = new Set<FaceName>(['heart_eyes', 'smiley']);
