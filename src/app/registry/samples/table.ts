/*
 * Ties each registered screen id to an optional sample of its props.
 */
import type {ParamsOf} from '@/navigation/params';
import type {RegisteredId} from '@/navigation/Screens';

export type SampleTable = {[Screen in RegisteredId]?: ParamsOf<Screen>};
