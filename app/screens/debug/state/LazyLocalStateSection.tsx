import { lazy, Suspense, useState } from 'react';
import { SectionSpinner } from '../blocks/DebugSection';

const load = async () => ({ default: (await import('./LocalStateSection')).LocalStateSection });

export function LazyLocalStateSection() {
  // One for each showing: a shared one would remember a failed download for good.
  const [LocalStateSection] = useState(() => lazy(load));
  return (
    <Suspense fallback={<SectionSpinner />}>
      <LocalStateSection />
    </Suspense>
  );
}
