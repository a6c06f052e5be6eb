// Exports a video of the iOS photo library to a file. Other systems hand out files themselves, so
// there the record has no operations.
import {copyAsync} from 'expo-file-system/legacy';
import {Platform} from 'react-native';
import {cacheFolder, deleteFolder, makeFolder} from '../files';
import type {ConvertOptions, PhotoLibraryConverter} from './types';

// The new file system interface can't read "ph://" addresses. The file keeps its format and
// quality: what follows only moves its streams into another container.
async function convertVideoFromId({id, convertTo}: ConvertOptions & {id: string}) {
  const folder = `${cacheFolder}/PhotoLibrary`;
  await deleteFolder(folder); // a video isn't copied over the copy of an earlier try
  await makeFolder(folder);
  const path = `file://${folder}/${id}.${convertTo}`;
  await copyAsync({from: `ph://${id}`, to: path});
  return {path};
}

const PREFIX_LENGTH = 'ph://'.length;
const ID_LENGTH = 36;

const converter: PhotoLibraryConverter = {
  convertVideoFromUrl: options =>
    convertVideoFromId({
      ...options,
      id: options.url.slice(PREFIX_LENGTH, PREFIX_LENGTH + ID_LENGTH),
    }),
};

export const ConvertPhAsset: Partial<PhotoLibraryConverter> =
  Platform.OS === 'ios' ? converter : {};
