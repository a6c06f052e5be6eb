import type {ParamsOf} from '@/navigation/params';
import type {ScreenId} from '@/navigation/Screens';

export type SampleTable = {[Screen in ScreenId]?: ParamsOf<Screen>};
