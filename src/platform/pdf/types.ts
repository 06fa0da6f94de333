export interface PdfProps {
  url: string;
  /** The file could not be had, or not be read. */
  onFailed: () => void;
}
