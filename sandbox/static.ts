import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { Visit } from './http.ts';

const zip = promisify(gzip);
const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.mjs': 'text/javascript; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webp': 'image/webp',
};
const alreadySmall = /^(audio|video)|image\/(gif|jpeg|png|webp)/;

/** Compressed contents of the files that were sent before, by path and modification time. */
const zipped = new Map<string, Promise<Buffer>>();

function readZipped(path: string, changed: number): Promise<Buffer> {
  const key = `${path} ${changed}`;
  const content = zipped.get(key) ?? readFile(path).then(file => zip(file));
  zipped.set(key, content);
  return content;
}

/**
 * Returns whether the file name contains a hash of the content. The content of such a file never
 * changes.
 */
const hasHash = (path: string) => /[.-][0-9a-f]{16,}\./.test(path);

/** Sends a file from a folder. Returns false if there is no such file. */
export async function sendFile({ req, res }: Visit, from: string, name: string): Promise<boolean> {
  const path = join(from, normalize(join('/', name)));
  const found = await stat(path).catch(() => null);
  if (!found?.isFile()) return false;

  const type = types[extname(path)] ?? 'application/octet-stream';
  const zips = !alreadySmall.test(type) && /\bgzip\b/.test(String(req.headers['accept-encoding']));
  const content = await (zips ? readZipped(path, found.mtimeMs) : readFile(path));
  if (zips) res.setHeader('content-encoding', 'gzip');
  res.setHeader('vary', 'accept-encoding');
  res.writeHead(200, {
    'content-type': type,
    'content-length': content.length,
    'cache-control': hasHash(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
  });
  res.end(req.method === 'HEAD' ? undefined : content);
  return true;
}
