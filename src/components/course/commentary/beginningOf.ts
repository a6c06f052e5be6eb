import {findMentions} from '@/components/comments/mentions/markup';
import {firstOf} from '@/utils/texts';

const LONGEST = 200;

/** The beginning of a long text. A mention is kept whole or left out, so that no markup shows. */
export function beginningOf(content: string): {text: string; isCut: boolean} {
  const across = findMentions(content).find(({start, end}) => start < LONGEST && end >= LONGEST);
  return {text: firstOf(content, across?.start ?? LONGEST), isCut: content.length > LONGEST};
}
