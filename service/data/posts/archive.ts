// The older posts: every story comes again after some time, from somebody else and told differently.
import {members} from '../members';
import {readerOf, remarks, thanksOf} from './chatter';
import type {Seed, SeedComment} from './seed';
import {questions, type Story, stories} from './stories';

/**
 * The member objects themselves serve as map and set keys below, so a copied member would count as
 * somebody else.
 */
type Member = (typeof members)[number];

/**
 * At 3.4 hours apart, 400 posts reach back to about hour 134 + 400 * 3.4 = 1494, roughly two
 * months.
 */
const POSTS = 400;
/**
 * At 17 hours apart these stay within hour 134 + 34 * 17 = 712, just under a month.
 */
const QUESTIONS = 34;
/** The posts that are written out one by one are younger. */
const FIRST_HOUR = 134;
const HOURS_IN_MONTH = 730;
const WEEKS_IN_MONTH = 4.35;
/**
 * Counted over the attempts in `archive`, including those that found no writer, not over the
 * finished posts.
 */
const BUSY_EVERY = 9;

/** Between 0 and 1, the same at every start. */
function scatter(index: number): number {
  // A sine scaled up this far changes its decimals wildly from one index to the next. A random
  // number would give the posts other hours and likes after each restart.
  const value = Math.sin(index * 12.9898) * 43758.5453;
  // Subtracting the floor keeps the result from 0 up to but not including 1, for negative values
  // too: -2.3 - (-3) = 0.7.
  return value - Math.floor(value);
}

/**
 * Takes fractions of a month. 0.1 months would round to 0 weeks, so the lower limit makes it one
 * week; 14.6 gives "14 tháng", and 31 gives "2 tuổi rưỡi" because 7 months remain after two years.
 * An unborn child has negative months and would also come out as one week, so a pregnancy story
 * has to use the `{tuần}` slot instead.
 */
function ageText(months: number): string {
  if (months < 1) return `${Math.max(Math.round(months * WEEKS_IN_MONTH), 1)} tuần`;
  if (months < 24) return `${Math.floor(months)} tháng`;
  return `${Math.floor(months / 12)} tuổi${months % 12 >= 6 ? ' rưỡi' : ''}`;
}

/** Writes a story out. The first choices of a title, text and photo belong together. */
function tell(template: string, turn: number, {child}: Member, months: number): string {
  // These slots must be filled before the choices are made: the pattern below also matches `{bé}`
  // and would leave the bare word. It also lets a slot stand inside a choice. The week counts on
  // from 40 at birth, so -2 months gives 40 - 8.7, rounded to 31.
  const facts = {
    '{bé}': child,
    '{tuổi}': ageText(months),
    '{tuần}': String(Math.round(40 + months * WEEKS_IN_MONTH)),
  };
  // Starts at 0 for each template, which is what makes the first group of a title, text and photo
  // agree, provided that they offer equally many choices.
  let group = 0;
  return Object.entries(facts)
    .reduce((text, [slot, fact]) => text.replaceAll(slot, fact), template)
    .replace(/\{([^{}]*)\}/g, (_, list: string) => {
      // With three choices, turns 0 to 2 pick the same place in each group. From turn 3 the later
      // groups move on: the first group picks 0, the second (3 + 1) % 3 = 1, the third (3 + 2) % 3
      // = 2. So a story that returns combines its parts in a new way.
      const choices = list.split('|');
      const shift = Math.floor(turn / choices.length) * group++;
      return choices[(turn + shift) % choices.length] ?? '';
    });
}

/**
 * Goes round the kinds until `count` seeds are written, and gives each one a writer, an hour and a
 * wording. `kinds` must not be empty, and some member must fit at least one kind, because only
 * finished seeds bring the loop to its end. Each call keeps its own tally of writers, so posts and
 * questions do not influence each other's choice.
 */
function archive<Kind extends Omit<Story, 'comments'>>(
  kinds: Kind[],
  count: number,
  hoursBetween: number,
  commentsOf: (kind: Kind, writer: number, index: number) => SeedComment[],
): Seed[] {
  const written = new Map<Member, number>();
  // Each kind gets its set up front, which is why `writerOf` can cast the lookup.
  const pastWriters = new Map<Kind, Set<Member>>(kinds.map(kind => [kind, new Set()]));

  /** Somebody whose child had the right age then; rather one who has not told this story. */
  function writerOf(kind: Kind, monthsAgo: number) {
    const past = pastWriters.get(kind) as Set<Member>;
    // Having told this story weighs as much as 100 posts: a member with 3 posts who has not told
    // it costs 3, one with none who has told it costs 100. A repeat is thus still possible when
    // nobody else fits.
    const cost = (member: Member) => (written.get(member) ?? 0) + (past.has(member) ? 100 : 0);
    // `filter` returns a new array, so sorting leaves the shared `members` in order. Equal costs
    // keep that order, and the earlier member is chosen.
    const [writer] = members
      .filter(({months, isFather}) => {
        // The age on the day of the post, not today: a child of 8 months was 6 months old two
        // months ago. It is negative before birth, and both ends of `ages` are included.
        const age = months - monthsAgo;
        const isRightAge = age >= kind.ages[0] && age <= kind.ages[1];
        // A kind without `isFather` counts as false and goes only to members who are not fathers.
        return isRightAge && isFather === Boolean(kind.isFather);
      })
      .sort((one, other) => cost(one) - cost(other));
    if (!writer) return undefined;
    past.add(writer);
    written.set(writer, (written.get(writer) ?? 0) + 1);
    return writer;
  }

  const seeds: Seed[] = [];
  for (let index = 0; seeds.length < count; index += 1) {
    const kind = kinds[index % kinds.length] as Kind;
    // How many full rounds through the kinds are done. With 50 kinds, index 120 is kind 20 in turn
    // 2.
    const turn = Math.floor(index / kinds.length);
    // Each seed falls at a scattered point in its own slot, so the hours rise with the list. Seed
    // 10 with a scatter of 0.5 and 3.4 hours between lands at 134 + 10.5 * 3.4 = 169.7.
    const hours = FIRST_HOUR + (seeds.length + scatter(index)) * hoursBetween;
    const monthsAgo = hours / HOURS_IN_MONTH;
    const writer = writerOf(kind, monthsAgo);
    // Only `index` moves on here. As the hours count finished seeds, a skipped story leaves no gap
    // in time.
    if (!writer) continue;
    const write = (template: string) => tell(template, turn, writer, writer.months - monthsAgo);
    // Cubing the scatter keeps most likes low: 0.5 gives 4 + 32.5, rounded to 37, while the top is
    // 264. The shift by 7 keeps the likes from following the scatter used for the hours.
    seeds.push({
      by: writer.id,
      topic: kind.topic,
      kind: kind.kind,
      title: kind.title && write(kind.title),
      text: write(kind.text),
      photos: kind.photos?.map(write),
      clip: kind.clip,
      products: kind.products,
      hours,
      likes: Math.round(4 + 260 * scatter(index + 7) ** 3),
      comments: commentsOf(kind, writer.id, index),
    });
  }
  return seeds;
}

/**
 * Only the first comment can get thanks from the writer. The remarks are added here because
 * `index.ts` does not run these posts through `withRemarks`. Their number goes from 8 to 36, which
 * is the length of the remark list: index 45 is a multiple of nine and gets 8 + 45 % 29 = 24.
 */
export const archivedPosts = archive(stories, POSTS, 3.4, ({comments}, writer, index) => [
  ...comments.map(
    (text, place): SeedComment => [
      readerOf(writer, index + place),
      text,
      place === 0 ? thanksOf(writer, index) : [],
    ],
  ),
  ...(index % BUSY_EVERY === 0 ? remarks(writer, 8 + (index % 29), index) : []),
]);

/**
 * The expert of the question answers, not a reader drawn from the members, and the writer may
 * thank for it.
 */
export const archivedQuestions = archive(
  questions,
  QUESTIONS,
  17,
  ({expert, reply}, writer, index) => [[expert, reply, thanksOf(writer, index)]],
);
