import { lazy, Suspense, useState } from 'react';
import { SectionSpinner } from '../blocks/DebugSection';

const load = async () => ({ default: (await import('./LocalStateSection')).LocalStateSection });

export function LazyLocalStateSection() {
  // Creates a new lazy component each time the section opens, because a shared one would never
  // retry a failed download.
  const [LocalStateSection] = useState(() => lazy(load));
  return (
    <Suspense fallback={<SectionSpinner />}>
      <LocalStateSection />
    </Suspense>
  );
}
