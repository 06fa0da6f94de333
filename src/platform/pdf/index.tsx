import Reader from 'react-native-pdf';
import type { PdfProps } from './types';

/** The library keeps also a file that it can't read, and would fail on it each time. */
const failed = new Set<string>();

/** A document that the guest can zoom into and leaf through. */
export const Pdf = ({ url, onFailed }: PdfProps) => (
  <Reader
    source={{ uri: url, cache: !failed.has(url) }}
    trustAllCerts={false}
    minScale={1}
    maxScale={6}
    enablePaging
    enableAnnotationRendering={false}
    showsHorizontalScrollIndicator={false}
    showsVerticalScrollIndicator={false}
    onLoadComplete={() => failed.delete(url)}
    onError={() => {
      failed.add(url);
      onFailed();
    }}
    renderActivityIndicator={() => <></>}
    style={{ position: 'absolute', inset: 0, backgroundColor: 'transparent' }}
  />
);
