import { useEffect, useEffectEvent, useState } from 'react';
import type { PdfProps } from './types';

/** The browser's own reader. It would not tell of a file that is not there. */
export function Pdf({ url, onFailed }: PdfProps) {
  const [file, setFile] = useState<string>();
  const fail = useEffectEvent(onFailed);
  useEffect(() => {
    let address = '';
    let isGone = false;
    async function load() {
      const answer = await fetch(url);
      if (!answer.ok) throw new Error(answer.statusText);
      const content = await answer.blob();
      if (isGone) return;
      address = URL.createObjectURL(content);
      setFile(address);
    }
    load().catch(() => !isGone && fail());
    return () => {
      isGone = true;
      URL.revokeObjectURL(address);
    };
  }, [url]);
  return (
    file && (
      <iframe
        src={`${file}#toolbar=0&navpanes=0&view=Fit`}
        title="PDF"
        style={{ width: '100%', height: '100%', border: 0 }}
      />
    )
  );
}
