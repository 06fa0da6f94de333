import { createServer, type Server } from 'node:http';
import { join } from 'node:path';
import { exportedApp } from './app.ts';
import { control } from './control.ts';
import { graphqlService } from './graphql.ts';
import { sendHtml, sendJson, type Visit } from './http.ts';
import { sendMap, sendPlan } from './map/index.ts';
import { appFromMetro } from './metro.ts';
import { myStay } from './pages/myStay.ts';
import { newPassword } from './pages/newPassword.ts';
import { page } from './pages/page.ts';
import { payment } from './pages/payment.ts';
import { addresses, authorize, done, error, signIn } from './pages/signIn.ts';
import { signOut } from './pages/signOut.ts';
import { identity } from './services/identity.ts';
import { lock } from './services/lock.ts';
import { park } from './services/park.ts';
import { reservation } from './services/reservation.ts';
import { sendFile } from './static.ts';
import { openWorlds } from './worlds.ts';

type Handler = (visit: Visit) => unknown;

const own = (folder: string) => join(import.meta.dirname, folder);

const services: Record<string, Handler> = {
  '/identity/graphql': graphqlService('identity', identity),
  '/reservation/graphql': graphqlService('reservation', reservation),
  '/park/graphql': graphqlService('park', park),
};

const pages: Record<string, Handler> = {
  [`GET ${addresses.authorize}`]: authorize,
  [`POST ${addresses.signIn}`]: signIn,
  [`GET ${addresses.done}`]: done,
  [`GET ${addresses.error}`]: error,
  [`GET ${addresses.signOut}`]: signOut,
  'GET /login/new-password.html': newPassword,
  'POST /login/new-password.html': newPassword,
  ...lock,
};

/**
 * Passes a request to a backend service. Allows requests from any origin, because the app's origin
 * can differ from the sandbox's.
 */
async function answerService(visit: Visit, service: Handler) {
  visit.res.setHeader('access-control-allow-origin', '*');
  visit.res.setHeader('access-control-allow-headers', 'authorization, content-type, sandbox-world');
  if (visit.req.method === 'OPTIONS') return visit.res.writeHead(204).end();
  await service(visit);
}

interface Options {
  port: number;
  /** Network interface of the server. By default, only this computer can connect. */
  host?: string | undefined;
  /** URL of a running Metro, whose app is served instead of the exported build. */
  metro?: string | undefined;
}

export async function startSandbox({ port, host = '127.0.0.1', metro }: Options) {
  const worldOf = openWorlds();
  const app = metro ? appFromMetro(metro) : exportedApp;

  /** Sends the file or web page for a URL path. Returns false if there is none. */
  function serve(visit: Visit): Promise<boolean> {
    const { pathname } = visit.url;
    const [, first = '', ...rest] = pathname.split('/');
    if (pathname === '/') return sendFile(visit, own('controlPanel'), 'index.html');
    if (first === 'controlPanel' || first === 'pictures')
      return sendFile(visit, own(first), rest.join('/'));
    if (first === 'map') return sendMap(visit);
    if (pathname.startsWith('/-/media/Files/')) return Promise.resolve(sendPlan(visit));
    // Sends the same video for all platforms and languages. As on the operator's website, the URLs
    // have no file extension.
    if (first === '-' && rest.includes('locationPermissionVideos')) {
      return sendFile(visit, own('pictures'), 'location-permission.mp4');
    }
    if (pathname.startsWith('/-/media/Images/App/')) {
      return sendFile(visit, own('pictures'), `${rest.at(-1)}.webp`);
    }
    return app.brands().includes(first) ? app.sendPage(visit, first) : app.sendFile(visit);
  }

  async function answer(visit: Visit) {
    const { pathname } = visit.url;
    const name = `${visit.req.method} ${pathname}`;
    const handler = control[name] ?? pages[name];
    const service = services[pathname];
    if (handler) await handler(visit);
    else if (service) await answerService(visit, service);
    else if (pathname.startsWith('/my-stay/')) await myStay(visit);
    else if (pathname.startsWith('/pay/')) await payment(visit);
    else if (name === 'GET /sandbox/brands') sendJson(visit, app.brands());
    else if (!(await serve(visit))) sendHtml(visit, page('There is nothing here', ''), 404);
  }

  const server = createServer(async (req, res) => {
    try {
      const url = new URL(req.url ?? '/', 'http://sandbox');
      await answer({ req, res, url, world: worldOf(req) });
    } catch (error) {
      if (!res.headersSent) sendJson({ res }, { error: (error as Error).message }, 400);
      else res.destroy();
    }
  });
  if (app.upgrade) server.on('upgrade', app.upgrade);

  const taken = await listen(server, port, host);
  return {
    url: `http://localhost:${taken}`,
    close: () =>
      new Promise(closed => {
        server.close(closed);
        server.closeAllConnections();
      }),
  };
}

/** Starts to listen on the port, or on the next free one. Returns the port. */
function listen(server: Server, port: number, host: string): Promise<number> {
  return new Promise((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      if (error.code !== 'EADDRINUSE') return reject(error);
      listen(server, port + 1, host).then(resolve, reject);
    });
    server.listen(port, host, () => {
      const address = server.address();
      resolve(typeof address === 'object' && address ? address.port : port);
    });
  });
}
