/*
 * A browser's record has no operations, so callers must check before calling.
 */
import type {PhotoLibraryConverter} from './types';

export const ConvertPhAsset: Partial<PhotoLibraryConverter> = {};
