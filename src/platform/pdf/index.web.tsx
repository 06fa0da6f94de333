import { useEffect, useEffectEvent, useRef } from 'react';
import { sandboxUrl } from '../build';
import type { PdfProps } from './types';

/** The first page, as large as its frame allows. */
export function Pdf({ url, onFailed }: PdfProps) {
  const frame = useRef<HTMLDivElement>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const fail = useEffectEvent(onFailed);

  useEffect(() => {
    const life = new AbortController();
    async function draw() {
      const { getDocument, GlobalWorkerOptions } = await import('pdfjs-dist');
      GlobalWorkerOptions.workerSrc = sandboxUrl('/map/pdf-worker.mjs');
      const loading = getDocument({ url });
      life.signal.addEventListener('abort', () => void loading.destroy());
      const page = await (await loading.promise).getPage(1);
      const [box, sheet] = [frame.current, canvas.current];
      if (!box || !sheet || life.signal.aborted) return;
      const { width, height } = page.getViewport({ scale: 1 });
      const covering = Math.max(box.clientWidth / width, box.clientHeight / height);
      const viewport = page.getViewport({ scale: covering * 2 });
      Object.assign(sheet, { width: viewport.width, height: viewport.height });
      sheet.style.width = `${width * covering}px`;
      box.scrollTo((width * covering - box.clientWidth) / 2, 0);
      await page.render({ canvas: sheet, viewport }).promise;
    }
    draw().catch(() => !life.signal.aborted && fail());
    return () => life.abort();
  }, [url]);

  return (
    <div ref={frame} style={{ position: 'absolute', inset: 0, overflow: 'auto' }}>
      <canvas ref={canvas} style={{ display: 'block' }} />
    </div>
  );
}
