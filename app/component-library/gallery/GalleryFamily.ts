import type { ReactNode } from 'react';

/** A group of related components, in every variant. */
export interface GalleryFamily {
  title: string;
  /** The components to show, by the title that appears above each of them. */
  variants: Record<string, ReactNode>;
}
