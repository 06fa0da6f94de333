import { Suspense, use, useEffect } from 'react';
import { SaltoKS } from '@/domains/key';
import { fetchFirstLanguage } from '@/i18n/CultureProvider';
import { openStorage } from '@/platform/storage';
import { Gallery } from '@/ui/gallery';
import { Navigation } from './navigation/Navigation';
import { Providers } from './providers';

/**
 * Resolves when the data of earlier versions has been moved to the current storage. Nothing may
 * read the storage before that. On later starts, `openStorage` returns undefined, because the data
 * has already been moved.
 */
const opening = openStorage();
if (!opening) fetchFirstLanguage();

function Root() {
  if (opening) use(opening);
  useEffect(() => {
    SaltoKS.initialize().catch(() => {});
  }, []);
  return (
    <Providers>
      <Navigation />
    </Providers>
  );
}

export const App = () => <Suspense>{Gallery ? <Gallery /> : <Root />}</Suspense>;
