import type {ScreenId} from '@/navigation/Screens';
import type {LoadScreen} from '../deferScreen';

export type ScreenTable = Partial<Record<ScreenId, LoadScreen>>;
