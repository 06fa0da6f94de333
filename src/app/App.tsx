import { Navigation } from './navigation/Navigation';
import { Providers } from './providers';

export function App() {
  return (
    <Providers>
      <Navigation />
    </Providers>
  );
}
