export interface PdfProps {
  url: string;
  /** Called when the file can’t be downloaded or read. */
  onFailed: () => void;
}
