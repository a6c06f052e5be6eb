import {findMentions} from '@/components/comments/mentions/markup';

const LONGEST = 200;

/** The beginning of a long text. A mention is kept whole or left out, so that no markup shows. */
export function beginningOf(content: string): {text: string; isCut: boolean} {
  const across = findMentions(content).find(({start, end}) => start < LONGEST && end >= LONGEST);
  return {text: content.slice(0, across?.start ?? LONGEST), isCut: content.length > LONGEST};
}
