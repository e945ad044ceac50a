import type { ReactNode } from 'react';

/** The components of one family, in every variant. */
export interface GalleryFamily {
  title: string;
  /** By the name that stands above each. */
  variants: Record<string, ReactNode>;
}
