import {Asset} from 'expo-asset';
import type {FontFiles, LoadFontFiles} from './types';

function announce(files: FontFiles, standIn?: number): FontFace[] {
  return Object.entries(files).map(([family, file]) => {
    // The face that was added last is taken first.
    if (standIn) document.fonts.add(faceOf(family, standIn));
    const face = faceOf(family, file);
    document.fonts.add(face);
    return face;
  });
}

const faceOf = (family: string, file: number) =>
  new FontFace(family, `url("${Asset.fromModule(file).uri}")`, {display: 'swap'});

const load = (faces: FontFace[]) => Promise.all(faces.map(face => face.load()));

export const loadFontFiles: LoadFontFiles = async ({first, next, others}) => {
  if (typeof FontFace === 'undefined') return;
  const standIn = Object.values(first)[0];
  const nextFaces = announce(next, standIn);
  announce(others, standIn);
  await load(announce(first));
  load(nextFaces).catch(() => {});
};
