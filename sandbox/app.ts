import { existsSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { join } from 'node:path';
import type { Duplex } from 'node:stream';
import type { Visit } from './http.ts';
import { sendFile } from './static.ts';

/** Where the app's files come from. */
export interface App {
  /** The brands that can be shown. */
  brands(): string[];
  /** The page of one of them. */
  sendPage(visit: Visit, brand: string): Promise<boolean>;
  /** Any other file of the app; false when there is none. */
  sendFile(visit: Visit): Promise<boolean>;
  upgrade?(req: IncomingMessage, socket: Duplex, head: Buffer): void;
}

const builds = join(import.meta.dirname, '../dist/web');

export const exportedApp: App = {
  brands: () =>
    ['tovema', 'orlimont'].filter(brand => existsSync(join(builds, brand, 'index.html'))),
  sendPage: (visit, brand) => sendFile(visit, join(builds, brand), 'index.html'),

  /** A file's name holds its hash wherever the brands' builds differ. */
  async sendFile(visit) {
    const name = decodeURIComponent(visit.url.pathname);
    for (const brand of this.brands()) {
      if (await sendFile(visit, join(builds, brand), name)) return true;
    }
    return false;
  },
};
