/** One part of a multipart form: a plain text, or the file at an address. */
export type MultipartField =
  {name: string; value: string} | {name: string; uri: string; fileName: string; type: string};

export type TransferRequest = {
  url: string;
  method: string;
  headers?: Record<string, string>;
  body?: string | MultipartField[];
  signal?: AbortSignal;
  /** Called while the body is sent. */
  onProgress?: (sentBytes: number, totalBytes: number) => void;
};

export type TransferReply = {
  status: number;
  /** Names in lower case. */
  headers: Record<string, string>;
  text: string;
};
