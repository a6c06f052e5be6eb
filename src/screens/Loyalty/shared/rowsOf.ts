import {listOf} from '@/api/records';

/** The records of a list in an answer, without its holes. */
export const rowsOf = <Row>(list: readonly Row[] | null | undefined) =>
  listOf(list).filter(Boolean);
