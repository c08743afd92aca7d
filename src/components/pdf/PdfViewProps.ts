export interface PdfViewProps {
  bytes: Uint8Array;
  onPagePress(page: number): void;
  /** It cannot be read. */
  onError(): void;
}

export interface PdfPageViewProps {
  bytes: Uint8Array;
  page: number;
}
