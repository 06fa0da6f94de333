import type { IncomingMessage, ServerResponse } from 'node:http';
import type { World } from './worlds.ts';

/** HTTP request to the sandbox, with the data of the test that has sent it. */
export interface Visit {
  req: IncomingMessage;
  res: ServerResponse;
  url: URL;
  world: World;
}

const mebibyte = 1024 * 1024;

export async function readText({ req }: Pick<Visit, 'req'>): Promise<string> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of req) {
    size += part.length;
    if (size > mebibyte) throw new Error('the request is too large');
    parts.push(part);
  }
  return Buffer.concat(parts).toString();
}

export async function readRecord(visit: Pick<Visit, 'req'>): Promise<Record<string, unknown>> {
  const value: unknown = JSON.parse((await readText(visit)) || '{}');
  if (typeof value !== 'object' || value === null || Array.isArray(value)) {
    throw new Error('the request must hold a JSON object');
  }
  return value as Record<string, unknown>;
}

export function sendJson({ res }: Pick<Visit, 'res'>, value: unknown, status = 200) {
  res.writeHead(status, { 'content-type': 'application/json', 'cache-control': 'no-store' });
  res.end(JSON.stringify(value));
}

export function sendHtml({ res }: Pick<Visit, 'res'>, html: string, status = 200) {
  res.writeHead(status, {
    'content-type': 'text/html; charset=utf-8',
    'cache-control': 'no-store',
  });
  res.end(html);
}

export function redirect({ res }: Pick<Visit, 'res'>, address: string) {
  res.writeHead(302, { location: address, 'cache-control': 'no-store' });
  res.end();
}

export function cookie({ req }: Pick<Visit, 'req'>, name: string): string | undefined {
  for (const pair of (req.headers.cookie ?? '').split('; ')) {
    if (pair.startsWith(`${name}=`)) return pair.slice(name.length + 1);
  }
}

/**
 * Returns the origin that the caller uses for the sandbox, such as "http://192.168.1.20:8080".
 * Responses contain absolute URLs with this origin, because a phone can't use relative ones.
 */
export const originOf = ({ req }: Pick<Visit, 'req'>) =>
  `${req.headers['x-forwarded-proto'] ?? 'http'}://${req.headers.host}`;

export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);
