import { lazy, Suspense, useState } from 'react';
import { SectionSpinner } from '../blocks/DebugSection';

const load = async () => ({ default: (await import('./LocalStateSection')).LocalStateSection });

export function LazyLocalStateSection() {
  // Created each time the section opens, because a shared component would never retry a failed
  // download.
  const [LocalStateSection] = useState(() => lazy(load));
  return (
    <Suspense fallback={<SectionSpinner />}>
      <LocalStateSection />
    </Suspense>
  );
}
