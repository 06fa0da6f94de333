import { Suspense, use, useEffect } from 'react';
import { SaltoKS } from '@/domains/key';
import { fetchFirstLanguage } from '@/i18n/CultureProvider';
import { openStorage } from '@/platform/storage';
import { Gallery } from '@/ui/gallery';
import { Navigation } from './navigation/Navigation';
import { Providers } from './providers';

/** Nothing is read before the store is open. Only the first start after an update has to wait. */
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
