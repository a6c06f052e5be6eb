import {Asset} from 'expo-asset';
import type {FontFiles, LoadFontFiles} from './types';

function announce(files: FontFiles): FontFace[] {
  return Object.entries(files).map(([family, file]) => {
    const face = new FontFace(family, `url("${Asset.fromModule(file).uri}")`);
    document.fonts.add(face);
    return face;
  });
}

export const loadFontFiles: LoadFontFiles = async ({first, others}) => {
  if (typeof FontFace === 'undefined') return;
  announce(others);
  await Promise.all(announce(first).map(face => face.load()));
};
