import type {ImageSourcePropType} from 'react-native';

/** A picture by its link, or one that comes with the application. */
export type PictureSource = {uri?: string | null} | ImageSourcePropType;

/** A bundled picture is a number on a phone; in a browser a record that knows its size. */
export const isBundled = (source: PictureSource | null | undefined) =>
  typeof source === 'number' || Boolean(source && 'width' in source);

export const linkOf = (source: PictureSource | null | undefined) =>
  source && typeof source === 'object' && 'uri' in source ? source.uri : undefined;
