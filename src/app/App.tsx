import { Suspense } from 'react';
import { Gallery } from './components/gallery';
import { Navigation } from './navigation/Navigation';
import { Providers } from './providers';

export function App() {
  if (Gallery) {
    return (
      <Suspense>
        <Gallery />
      </Suspense>
    );
  }
  return (
    <Providers>
      <Navigation />
    </Providers>
  );
}
