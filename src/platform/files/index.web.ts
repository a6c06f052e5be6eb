import {deleteBlobs, hasBlob, readBlob, writeBlob} from './blobs';
import type {Files} from './types';

export type {FileStatus} from './types';

const SLICES = 'memory:/cache/Slices/';
let sliceCount = 0;

const withSlash = (folder: string) => (folder.endsWith('/') ? folder : `${folder}/`);

const files: Files = {
  cacheFolder: 'memory:/cache',

  localPath: address => address,

  async fileStatus(path) {
    const content = await readBlob(path);
    return {
      path,
      size: content.size,
      filename: path.slice(path.lastIndexOf('/') + 1),
      type: content.type,
      lastModified: content instanceof File ? content.lastModified : 0,
    };
  },

  // A "data:" address holds its file itself.
  findAgain: path => (path.startsWith('data:') || hasBlob(path) ? path : undefined),

  deleteFolder: async path => deleteBlobs(withSlash(path)),

  makeFolder: async () => {},

  async readSlice(path, from, to) {
    const slice = `${SLICES}${++sliceCount}`;
    writeBlob(slice, (await readBlob(path)).slice(from, to));
    return slice;
  },

  clearSlices: async () => deleteBlobs(SLICES),
};

export const {
  localPath,
  cacheFolder,
  fileStatus,
  findAgain,
  deleteFolder,
  makeFolder,
  readSlice,
  clearSlices,
} = files;
