export interface SavedFile {
  path: string;
  fileName: string;
  mimeType: string;
  destination: 'gallery' | 'downloads';
}

export interface DownloadAnswer {
  status: number;
  headers: Record<string, string>;
}
