import type { ReactNode } from 'react';

/** A group of related components, in every variant. */
export interface GalleryFamily {
  title: string;
  /** By title. The gallery shows the title above each variant. */
  variants: Record<string, ReactNode>;
}
