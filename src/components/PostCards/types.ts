import type {ListTraits} from '@/analytics';

/** Where a card stands, and what it holds, for the events. */
export type CardTraits = ListTraits & Record<string, unknown>;
