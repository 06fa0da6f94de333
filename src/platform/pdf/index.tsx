import Reader from 'react-native-pdf';
import type { PdfProps } from './types';

/**
 * URLs of PDF files that couldn’t be read. They are downloaded again each time, because the
 * library’s cache also stores broken files.
 */
const failed = new Set<string>();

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
