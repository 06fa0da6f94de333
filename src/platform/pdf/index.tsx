import Reader from 'react-native-pdf';
import type { PdfProps } from './types';

/**
 * URLs of files that couldn’t be read. They bypass the library’s cache, because it also stores
 * broken files.
 */
const failed = new Set<string>();

/** Shows a PDF that the guest can zoom. */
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
