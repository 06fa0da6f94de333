import { existsSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { join } from 'node:path';
import type { Duplex } from 'node:stream';
import type { Visit } from './http.ts';
import { sendFile } from './static.ts';

/** Provides the app's files, either from an exported build or from a running Metro bundler. */
export interface App {
  /** Returns the brands that have an exported build, or the one brand that Metro bundles. */
  brands(): string[];
  /** Sends the HTML page of a brand. Returns false if there is no build of the brand. */
  sendPage(visit: Visit, brand: string): Promise<boolean>;
  /**
   * Sends a script, an image or another file of the app. Returns false if there is no such file.
   */
  sendFile(visit: Visit): Promise<boolean>;
  upgrade?(req: IncomingMessage, socket: Duplex, head: Buffer): void;
}

const builds = join(import.meta.dirname, '../dist/web');

export const exportedApp: App = {
  brands: () =>
    ['tovema', 'orlimont'].filter(brand => existsSync(join(builds, brand, 'index.html'))),
  sendPage: (visit, brand) => sendFile(visit, join(builds, brand), 'index.html'),

  /**
   * Sends the file from the first build that contains it. Any build will do, because files that
   * differ between the brands have different names.
   */
  async sendFile(visit) {
    const name = decodeURIComponent(visit.url.pathname);
    for (const brand of this.brands()) {
      if (await sendFile(visit, join(builds, brand), name)) return true;
    }
    return false;
  },
};
