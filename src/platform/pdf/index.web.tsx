import { useEffect, useEffectEvent, useRef } from 'react';
import { sandboxUrl } from '../build';
import type { PdfProps } from './types';

/** Largest width of the zoomed page, as a multiple of its initial width. */
const CLOSEST = 6;

/**
 * Zooms the page when the guest moves two fingers apart or together. The point between the fingers
 * stays in place.
 */
function zoomWithFingers(box: HTMLElement, sheet: HTMLElement, signal: AbortSignal) {
  const whole = sheet.clientWidth;
  let before = 0;
  const start = () => {
    before = 0;
  };
  const move = ({ touches: [one, other] }: TouchEvent) => {
    if (!one || !other) return;
    const apart = Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY);
    const width = sheet.clientWidth;
    const next = Math.min(Math.max((width * apart) / (before || apart), whole), whole * CLOSEST);
    before = apart;
    const frame = box.getBoundingClientRect();
    const x = (one.clientX + other.clientX) / 2 - frame.x;
    const y = (one.clientY + other.clientY) / 2 - frame.y;
    const [left, top] = [box.scrollLeft + x, box.scrollTop + y];
    sheet.style.width = `${next}px`;
    box.scrollTo((left * next) / width - x, (top * next) / width - y);
  };
  box.addEventListener('touchstart', start, { signal });
  box.addEventListener('touchmove', move, { signal });
}

/** Shows the first page of the PDF. */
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
      zoomWithFingers(box, sheet, life.signal);
      await page.render({ canvas: sheet, viewport }).promise;
    }
    draw().catch(() => !life.signal.aborted && fail());
    return () => life.abort();
  }, [url]);

  return (
    <div
      ref={frame}
      style={{ position: 'absolute', inset: 0, overflow: 'auto', touchAction: 'pan-x pan-y' }}
    >
      <canvas ref={canvas} style={{ display: 'block' }} />
    </div>
  );
}
