/*
 * Passes requests and answers on as streams, without reading their content. Pages and files share
 * `send` and differ only in the path. Web sockets take another route: `upgrade` opens a plain
 * connection, writes the request again and then joins both directions.
 */
import { type IncomingMessage, request } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';
import type { App } from './app.ts';
import { sendHtml, type Visit } from './http.ts';
import { page } from './pages/page.ts';

/** Serves the app from a running Metro bundler instead of the exported build. */
export function appFromMetro(metro: string): App {
  const { hostname, port } = new URL(metro);

  const send = (visit: Visit, path: string) => {
    const { req, res } = visit;
    // `host` follows the copied headers, so that it replaces the sandbox's own host name.
    const headers = { ...req.headers, host: `${hostname}:${port}` };
    const passed = request({ hostname, port, path, method: req.method, headers }, answer => {
      res.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.pipe(res);
    });
    // Without this listener, a refused connection would end the whole process.
    passed.on('error', () =>
      sendHtml(visit, page('The app is still being built', '<p>Reload in a moment.</p>'), 502),
    );
    req.pipe(passed);
  };

  /**
   * Forwards web sockets to Metro, which uses them to update the app after a change in the code.
   */
  const upgrade = (req: IncomingMessage, socket: Duplex, head: Buffer) => {
    const passed = connect(Number(port), hostname, () => {
      // `rawHeaders` alternates names and values, hence the steps of two.
      const headers = [];
      for (let i = 0; i < req.rawHeaders.length; i += 2) {
        headers.push(`${req.rawHeaders[i]}: ${req.rawHeaders[i + 1]}`);
      }
      passed.write(`${req.method} ${req.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
      // These bytes arrived after the request's headers, so they must go before anything that is
      // piped.
      passed.write(head);
      passed.pipe(socket).pipe(passed);
    });
    passed.on('error', () => socket.destroy());
    socket.on('error', () => passed.destroy());
  };

  return {
    brands: () => [process.env.APP_BRAND ?? 'tovema'],
    // Reports success at once, while `send` is still waiting for the answer.
    async sendPage(visit, brand) {
      send(visit, `/${brand}`);
      return true;
    },
    async sendFile(visit) {
      send(visit, visit.req.url ?? '/');
      return true;
    },
    upgrade,
  };
}
