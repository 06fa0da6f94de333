import { Suspense, use, useEffect } from 'react';
import { SaltoKS } from '@/domains/key';
import { fetchFirstLanguage } from '@/i18n/CultureProvider';
import { openStorage } from '@/platform/storage';
import { Gallery } from '@/ui/gallery';
import { Navigation } from './navigation/Navigation';
import { Providers } from './providers';

/**
 * The storage is only asynchronous on the first start after an update. Nothing may read it before.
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
