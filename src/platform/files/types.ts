export type FileStatus = {
  path: string;
  /** In bytes. */
  size: number;
  filename: string;
  type: string;
  /** In milliseconds since 1970. */
  lastModified: number;
};

/** Files are named by path or by address ("file://", and in a browser "blob:" and "data:" too). */
export type Files = {
  cacheFolder: string;
  /** The form in which a picked file is handed on: iOS names it by path, the others as it came. */
  localPath(address: string): string;
  /** Rejects when there is no such file. */
  fileStatus(path: string): Promise<FileStatus>;
  /** The address today of a file that an earlier run of the application has named, if it is still there. */
  findAgain(path: string): string | undefined;
  /** Deletes the folder with all it holds; a missing one is no error. */
  deleteFolder(path: string): Promise<void>;
  makeFolder(path: string): Promise<void>;
  /** The address of a file of its own that holds these bytes, until `clearSlices`. */
  readSlice(path: string, from: number, to: number): Promise<string>;
  clearSlices(): Promise<void>;
};
