/*
 * Gives each area's table its type: registered ids mapped to loaders, with ids allowed to be
 * absent.
 */
import type {RegisteredId} from '@/navigation/Screens';
import type {LoadScreen} from '../deferScreen';

export type ScreenTable = Partial<Record<RegisteredId, LoadScreen>>;
