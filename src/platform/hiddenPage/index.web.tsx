import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { getConditions } from '../simulatedDevice';
import type { HiddenPageProps } from './types';

export type { HiddenPageHandle } from './types';

/**
 * Loads the page in an invisible iframe. The page must have the same origin as the app. Browsers
 * otherwise don’t let the app run scripts in the page or read its URL.
 */
export function HiddenPage({ ref, url, ...on }: HiddenPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [visit, setVisit] = useState(0);
  const page = () => frame.current?.contentWindow as (Window & typeof globalThis) | null;
  const handlers = useRef(on);
  useEffect(() => {
    handlers.current = on;
  });

  useImperativeHandle(ref, () => ({
    inject: script => {
      const element = page()?.document.createElement('script');
      if (!element) return;
      element.textContent = script;
      page()?.document.head.append(element);
    },
    reset: () => setVisit(count => count + 1),
  }));

  useEffect(() => {
    const listen = ({ source, origin, data }: MessageEvent) => {
      const from = page();
      if (!from || source !== from || origin !== location.origin || typeof data !== 'string')
        return;
      handlers.current.onMessage(data, from.location.href);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  const loaded = () => {
    if (!getConditions().online || !navigator.onLine) {
      return on.onFailed({ code: '-2', description: 'net::ERR_INTERNET_DISCONNECTED' });
    }
    const [visited] = (page()?.performance.getEntriesByType('navigation') ??
      []) as PerformanceNavigationTiming[];
    const status = visited?.responseStatus ?? 0;
    if (status >= 400) on.onHttpError(status);
    on.onLoaded(page()?.location.href ?? '');
  };

  return (
    <iframe
      key={visit}
      ref={frame}
      src={url}
      title="identity"
      aria-hidden
      tabIndex={-1}
      onLoad={loaded}
      style={{ position: 'absolute', width: 1, height: 1, border: 0, opacity: 0 }}
    />
  );
}
