export type ConvertOptions = {
  /** An address that begins with "ph://". */
  url: string;
  convertTo: string;
  quality: string;
};

export type PhotoLibraryConverter = {
  /** The path is a "file://" address. */
  convertVideoFromUrl(options: ConvertOptions): Promise<{path: string}>;
};
