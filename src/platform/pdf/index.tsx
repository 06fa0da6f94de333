import Reader from 'react-native-pdf';
import type { PdfProps } from './types';

/** A document that the guest can zoom into and leaf through. */
export const Pdf = ({ url, onFailed }: PdfProps) => (
  <Reader
    source={{ uri: url, cache: true }}
    trustAllCerts={false}
    minScale={1}
    maxScale={6}
    enablePaging
    enableAnnotationRendering={false}
    showsHorizontalScrollIndicator={false}
    showsVerticalScrollIndicator={false}
    onError={onFailed}
    renderActivityIndicator={() => <></>}
    style={{ position: 'absolute', inset: 0, backgroundColor: 'transparent' }}
  />
);
