// What the assistants show under a week: their own articles, and what the community has written.
import type {FastifyRequest} from 'fastify';
import type {TopicName} from '../../data/topics';
import {answer} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import type {Domain} from '../../service';
import {advicePostId, assistantPosts, newbornPostId, pregnancyPostId} from './data/assistantPosts';
import {newbornWeeks} from './data/newbornWeeks';
import {ageAfterWeeks} from './records';

type OfTopic = {Querystring: {id?: string}};

/** The community's topic of a week has the week's id plus one of these. */
export const PREGNANCY_CLUBS = 900;
/**
 * The pregnancy clubs end where these begin, so 901 to 999 leave room for weeks 1 to 99.
 */
export const NEWBORN_CLUBS = 1000;

/**
 * Week 52 and day 3 make 523. The baby route below takes it apart again with a division and a
 * remainder by ten, so a day has to be a single digit.
 */
export const dayTopicId = (weekId: number, day: number) => weekId * 10 + day;

const LAST_TRIMESTER = 28;
const FIRST_SOLIDS = 6;

/**
 * Newborn weeks are looked for first, then the number is read as a week of pregnancy: club 927 is
 * week 27 and gets pregnancy and nutrition, 928 gets birth and names. A club that is neither has
 * no subjects, and so no posts.
 */
function subjectsOf(clubId: number): TopicName[] {
  const baby = newbornWeeks.find(({id}) => id === clubId - NEWBORN_CLUBS);
  if (baby) return baby.month < FIRST_SOLIDS ? ['newborn', 'breastfeeding'] : ['solids', 'sleep'];
  const week = clubId - PREGNANCY_CLUBS;
  if (!(week > 0 && clubId < NEWBORN_CLUBS)) return [];
  return week < LAST_TRIMESTER ? ['pregnancy', 'nutrition'] : ['birth', 'names'];
}

export const addAssistantPosts: Domain = service => {
  const {api, community} = service;
  // Used in two ways: to tell whether a week has an article, and to keep the assistants' own
  // articles out of the community's posts.
  const articles = new Set(assistantPosts.map(({id}) => id));

  // Keeps the order of the ids. Those without a post drop out, as do the posts this reader isn't
  // shown, so the answer can be shorter than the list of ids.
  function postsWith(request: FastifyRequest, ids: number[]) {
    const reader = readerOf(service, request);
    const posts = ids.flatMap(id => community.post(id) ?? []);
    return answer(posts.filter(reader.isShown).map(reader.post));
  }

  api.get<OfTopic>('/api/users/assistance/knowledge', async request => {
    // Without a usable id the first week is shown.
    const id = pregnancyPostId(Number(request.query.id) || 1);
    return postsWith(request, articles.has(id) ? [id] : []);
  });

  api.get<OfTopic>('/api/users/assistance/baby/knowledge', async request => {
    const id = Number(request.query.id);
    // A missing id becomes NaN and matches no week, which ends in an empty list.
    const week = newbornWeeks.find(other => other.id === Math.floor(id / 10));
    if (!week) return answer([]);
    const advice = advicePostId(week.stage, id % 10);
    // An older child stays in the last week, but that week's news is not about it.
    const isOlder =
      week === newbornWeeks.at(-1) && ageAfterWeeks(service.accounts.signedIn(request));
    return postsWith(request, isOlder ? [advice] : [advice, newbornPostId(week.id)]);
  });

  api.get('/api/clubs/assistant', async () => answer([]));

  api.get<{Params: {id: string}; Querystring: PageQuery}>(
    '/api/clubs/:id/assistant',
    async request => {
      const clubId = Number(request.params.id);
      const subjects = subjectsOf(clubId);
      const ids = community
        .posts()
        .filter(({id, topic, ads}) => subjects.includes(topic) && !ads && !articles.has(id))
        .map(({id}) => id);
      // Each week begins at another post.
      const start = (clubId * 3) % Math.max(ids.length, 1);
      // The list is turned, not cut, so no post is lost: with 10 posts club 1004 starts at 3012 %
      // 10 = 2, the third post, and ends with the first two. Turning comes before paging, so the
      // pages of one club follow on from each other.
      const turned = [...ids.slice(start), ...ids.slice(0, start)];
      return postsWith(request, pageOf(turned, request.query));
    },
  );
};
