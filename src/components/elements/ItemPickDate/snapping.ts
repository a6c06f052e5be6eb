import type {ViewStyle} from 'react-native';

/** A phone's scroll view snaps by its own settings; a browser's needs styles. */
export const snapping: Record<'wheel' | 'row', ViewStyle> = {wheel: {}, row: {}};
