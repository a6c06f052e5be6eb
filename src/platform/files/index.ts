import {Directory, File, Paths} from 'expo-file-system';
import {Platform} from 'react-native';
import type {Files} from './types';

export type {FileStatus} from './types';

/** The file system knows addresses only; a path may hold blanks and signs that those escape. */
export const toAddress = (path: string): string =>
  path.startsWith('/') ? `file://${path.split('/').map(encodeURIComponent).join('/')}` : path;

function toPath(address: string): string {
  const path = address.replace('file://', '');
  try {
    return decodeURIComponent(path);
  } catch {
    return path; // a "%" of the name itself
  }
}

/** Each update moves an iPhone's application, with all its files, to another home. */
const HOME = /\/Containers\/Data\/Application\/[^/]+/;
const inTodaysHome = (path: string) =>
  path.replace(HOME, home => HOME.exec(Paths.cache.uri)?.[0] ?? home);

const slices = new Directory(Paths.cache, 'Slices');
let sliceCount = 0;

const files: Files = {
  cacheFolder: toPath(Paths.cache.uri).replace(/\/$/, ''),

  localPath: address =>
    Platform.OS === 'ios' && address.startsWith('file://') ? toPath(address) : address,

  async fileStatus(path) {
    const file = new File(toAddress(path));
    if (!file.exists) throw new Error('No such file');
    return {
      path,
      size: file.size,
      filename: file.name,
      type: file.type,
      lastModified: file.lastModified ?? 0,
    };
  },

  findAgain(path) {
    const today = inTodaysHome(path);
    return new File(toAddress(today)).exists ? today : undefined;
  },

  async deleteFolder(path) {
    const folder = new Directory(toAddress(path));
    if (folder.exists) folder.delete();
  },

  async makeFolder(path) {
    new Directory(toAddress(path)).create({intermediates: true, idempotent: true});
  },

  async readSlice(path, from, to) {
    slices.create({intermediates: true, idempotent: true});
    const slice = new File(slices, `${++sliceCount}`);
    const source = new File(toAddress(path)).open();
    try {
      source.offset = from;
      slice.write(source.readBytes(to - from));
    } finally {
      source.close();
    }
    return slice.uri;
  },

  async clearSlices() {
    if (slices.exists) slices.delete();
  },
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
