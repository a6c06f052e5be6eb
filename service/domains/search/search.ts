// The search of the community: posts with their filters, topics and people. Products are the shop's.
import type {FastifyRequest} from 'fastify';
import {shelves, type TopicName, topics} from '../../data/topics';
import {answer, notFound} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {findIn} from '../../words';
import {allTopics, topicRecord} from '../posts/topics';
import {sources, stages} from './data/filters';
import {type Filters, filterPosts, findPosts} from './finding';

type Search = {Querystring: PageQuery & {search?: string; topicId?: string}};
/**
 * The type "oa" asks for experts only; with any other, everybody is searched.
 */
type UserSearch = {Querystring: PageQuery & {userName?: string; type?: string}};

/** Doctors, teachers and experienced mothers. */
const EXPERT_TYPES = [3, 4, 6, 9];

/**
 * A set keeps the first of equal items in its place, and the suggestions below rely on that order.
 */
const unique = <Item>(items: Item[]) => [...new Set(items)];
const topicsNamed = (search = '') => findIn(allTopics, search, ({title}) => title);
/**
 * Gives undefined for an id that is no shelf, and for an absent one, since NaN equals nothing.
 * Callers tell this apart from an empty list.
 */
const childrenOf = (id: unknown) => shelves.find(shelf => shelf.id === Number(id))?.topics;

export const addSearch: Domain = service => {
  const {api, accounts, community} = service;

  // What every search of posts starts from: advertisements and posts that the reader is not shown
  // are left out before the words are compared.
  function postsFound(request: FastifyRequest<Search>) {
    const {isShown} = readerOf(service, request);
    const posts = community.posts().filter(post => !post.ads && isShown(post));
    return findPosts(posts, request.query.search ?? '');
  }

  const pictureOf = (name: TopicName, request: FastifyRequest) =>
    pictureUrl(originOf(request), topics[name].icons);

  // Sends only what is needed to draw the choices. The limits of the ages, the topics of a stage
  // and the kind of a source stay here, and a search sends back just the ids.
  const filterSet = (names: TopicName[], request: FastifyRequest) => ({
    topics: names.map(name => ({
      id: topics[name].id,
      name: topics[name].name,
      images: {bigger: pictureOf(name, request)},
    })),
    stages: stages.map(({id, name, label, values}) => ({
      id,
      name,
      label,
      values: values.map(value => ({id: value.id, name: value.name})),
    })),
    sources: sources.map(({id, source}) => ({id, source})),
  });

  const countIn = (name: TopicName) =>
    community.posts().filter(({topic, ads}) => topic === name && !ads).length;

  // Cuts the page before building the records, as each description counts through all posts.
  const suggestions = (names: TopicName[], request: FastifyRequest<Search>) =>
    pageOf(names, request.query).map(name => ({
      id: topics[name].id,
      name: topics[name].name,
      image: pictureOf(name, request),
      description: `${countIn(name)} bài viết của các bố mẹ`,
    }));

  // The words and the page come in the query, the filters in the body; without a body nothing is
  // narrowed. The total is taken before paging, so it covers all pages.
  api.post<Search & {Body?: Filters}>('/api/posts/search', async request => {
    const found = filterPosts(postsFound(request), request.body ?? {});
    const posts = pageOf(found, request.query).map(readerOf(service, request).post);
    return answer({posts, total: found.length});
  });

  // Offers only topics in which the words were found. If there are none, the answer is an empty
  // object instead of a set with empty lists.
  api.post<Search>('/api/posts/search/getFilter', async request => {
    const names = unique(postsFound(request).map(({topic}) => topic));
    return answer(names.length > 0 ? filterSet(names, request) : {});
  });

  api.get<{Params: {id: string}}>('/api/topics/:id/parent/filter', async request => {
    const {id} = request.params;
    const isChild = allTopics.some(topic => topic.id === Number(id));
    // A child topic has nothing below it, so its set has no topics but still has stages and
    // sources. An empty array is truthy, so only an id that is neither a child nor a shelf ends in
    // notFound.
    const names = isChild ? [] : childrenOf(id);
    return names ? answer(filterSet(names, request)) : notFound;
  });

  // Topics of that name come first, then those in which people write about it.
  api.get<Search>('/api/search/topicChildSuggest', async request => {
    // Without a known shelf there is no scope, and topics of all shelves are suggested.
    const scope = childrenOf(request.query.topicId);
    const names = unique([
      ...topicsNamed(request.query.search).map(({name}) => name),
      ...postsFound(request).map(({topic}) => topic),
    ]).filter(name => !scope || scope.includes(name));
    return answer(suggestions(names, request));
  });

  api.get<Search>('/api/search/topicChildHot', async request => {
    // map makes a new array, so sorting it does not disturb allTopics, which other routes read.
    // Topics with the most posts come first, advertisements not counted.
    const names = allTopics
      .map(({name}) => name)
      .sort((one, other) => countIn(other) - countIn(one));
    return answer(suggestions(names, request));
  });

  api.get<Search>('/api/search/clubs', async request =>
    answer(
      pageOf(topicsNamed(request.query.search), request.query, 12).map(topic => {
        // This route names the flag isUserLike, so it is taken out of the shared record and put
        // back under that name.
        const {isUserLiked, ...record} = topicRecord(service, topic, request);
        return {...record, isUserLike: isUserLiked};
      }),
    ),
  );

  api.get<UserSearch>('/api/search/users', async request => {
    const {user, person} = readerOf(service, request);
    const {userName = '', type} = request.query;
    const wantsExperts = type === 'oa';
    // For a reader who is not signed in, user is undefined and nobody is left out. Otherwise she
    // does not find herself or those she has blocked.
    const people = accounts
      .all()
      .filter(({id}) => id !== user?.id && !user?.blockedUsers.has(id))
      .filter(account => !wantsExperts || EXPERT_TYPES.includes(account.type));
    // An expert is found by her field too.
    const found = findIn(people, userName, ({name, introduction}) =>
      wantsExperts ? `${name} ${introduction}` : name,
    );
    // The counts go through all posts and accounts, so they are made only for the people on the
    // page.
    return answer(
      pageOf(found, request.query).map(({id}) => ({
        ...person(id),
        statistic: {
          numberQuestion: community.posts().filter(({by}) => by === id).length,
          numberFollower: accounts.all().filter(({followedUsers}) => followedUsers.has(id)).length,
        },
      })),
    );
  });
};
