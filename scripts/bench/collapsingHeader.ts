// The header of a category, which slides away while a finger moves the list under it.
import {Screens} from '@/navigation/Screens';
import {type Bench, openPhone, type Row} from './phone';
import {pullUp} from './scrolling';
import {cardsOf} from './shop';

/** In points, and less than the header is high. */
const DISTANCE = 120;
/** In points a millisecond. */
const SPEED = 0.3;

type Seen = {moved: number; lag: number; redrawn: number};

export async function measureCollapsingHeader(bench: Bench): Promise<Row[]> {
  const {page, session, openScreen} = await openPhone(bench, await bench.service.knownUser());
  await openScreen(Screens.ProductCateByLevel);
  await cardsOf(page).first().waitFor();
  await page.waitForTimeout(5000);

  const tab = await page.getByRole('tab').last().elementHandle();
  const watched = await cardsOf(page).evaluateAll((all, tab) => {
    // The finger comes down on the left, and the card there shows that it is touched.
    const cards = all.filter(card => card.getBoundingClientRect().left > innerWidth / 3);
    // React gives an element other props whenever it has drawn it again.
    const propsOf = (card: Element) =>
      Object.entries(card).find(([name]) => name.startsWith('__reactProps'))?.[1];
    const topOf = (element?: Element | null) => element?.getBoundingClientRect().top ?? 0;
    const props = cards.map(propsOf);
    const [tabTop, cardTop] = [topOf(tab), topOf(cards[0])];
    const seen = {moved: 0, lag: 0, redrawn: 0};
    function look() {
      seen.moved = tabTop - topOf(tab);
      seen.lag = Math.max(seen.lag, Math.abs(cardTop - topOf(cards[0]) - seen.moved));
      seen.redrawn = cards.filter((card, at) => propsOf(card) !== props[at]).length;
      requestAnimationFrame(() => setTimeout(look));
    }
    look();
    Object.assign(globalThis, {seen});
    return props.filter(Boolean).length;
  }, tab);

  await pullUp(session, DISTANCE, SPEED);
  const {moved, lag, redrawn} = await page.evaluate<Seen>('seen');
  if (!moved) throw new Error('The header has not moved');
  return [
    ['A collapsing header stays behind its list by', `${Math.round(lag)} points`, ''],
    ['Cards that are drawn again meanwhile', `${redrawn} of ${watched}`, 'none'],
  ];
}
