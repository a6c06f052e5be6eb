// Classes with their members, their posts, and the posts that are pinned in them.
import type {FastifyRequest} from 'fastify';
import type {Account} from '../../accounts';
import {answer, refuse} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import {pictureUrl} from '../../records';
import type {Domain} from '../../service';
import {findPosts, newestFirst} from '../search/finding';
import {classes, type StudyClass} from './data/classes';

type OfClass = {
  Params: {id: string};
  Querystring: PageQuery & {search?: string; contentType?: string};
  Body?: {postIds?: unknown};
};
type Reader = ReturnType<typeof readerOf>;

const CLASSES_SECTION = 6;
const MOST_PINNED_AT_ONCE = 6;
const unknownClass = refuse('Không tìm thấy lớp học này');

/**
 * An id that isn't a number becomes NaN, which equals nothing, so it finds no class.
 */
const findClass = (id: string) => classes.find(group => group.id === Number(id));
const isEnrolled = ({course}: StudyClass, user?: Account) => !!user?.courses.get(course.id);
/**
 * Monitors and the course's teachers may pin; being enrolled is not enough, and a visitor without
 * an account never may.
 */
const mayPin = ({monitors, course}: StudyClass, user?: Account) =>
  !!user && [...monitors, ...course.experts].includes(user.id);

export const addClasses: Domain = service => {
  const {api, accounts, community} = service;

  // A post submitted to a class belongs to that class alone, whatever its topic. Any other post
  // belongs to each class that has its topic, unless it is an ad or part of a course. The list is
  // worked out anew on each call, so new posts show up at once.
  const postsOf = ({id, topics}: StudyClass) =>
    newestFirst(
      community
        .allPosts()
        .filter(({submitted, topic, ads, isInCourse}) =>
          submitted ? submitted.groupId === id : topics.includes(topic) && !ads && !isInCourse,
        ),
    );

  // Filled once, when the routes are added, so later likes don't move the pins. The keys are the
  // objects in `classes` themselves, which `findClass` also returns; a copy of a class would find
  // nothing here.
  const pinnedIn = new Map(
    classes.map(group => {
      // Sorting is stable, so posts with equally many likes keep the order that `postsOf` gave
      // them.
      const mostLiked = postsOf(group).sort((one, other) => other.likes - one.likes);
      return [group, mostLiked.slice(0, group.pinned).map(({id}) => id)];
    }),
  );

  function classRecord(group: StudyClass, {origin, user}: Reader) {
    const {id, course, description, rule} = group;
    return {
      id,
      name: `Lớp ${course.name}`,
      imageAvatar: {
        bigger: pictureUrl(origin, course.icons),
        biggest: pictureUrl(origin, course.icons, 'tile'),
      },
      imageCover: {biggest: pictureUrl(origin, 'graduation-cap+books+sparkles', 'cover')},
      description,
      rule,
      numberPost: postsOf(group).length,
      numberUser: group.members,
      courseIds: [course.id],
      allowToSetStickyPost: mayPin(group, user),
      isFollow: Number(isEnrolled(group, user)),
    };
  }

  // Adds a GET route below the address of a class. `dataOf` runs only for a class that was found,
  // so it needs no check of its own.
  const read = (
    path: string,
    dataOf: (group: StudyClass, reader: Reader, query: OfClass['Querystring']) => unknown,
  ) =>
    api.get<OfClass>(`/api/groups/:id${path}`, async request => {
      const group = findClass(request.params.id);
      return group
        ? answer(dataOf(group, readerOf(service, request), request.query))
        : unknownClass;
    });

  // Fastify prefers a fixed path to one with a parameter, so this isn't taken for a class with the
  // id “discoveryV2”.
  api.get('/api/groups/discoveryV2', async request => {
    const reader = readerOf(service, request);
    return answer([
      {id: CLASSES_SECTION, groups: classes.map(group => classRecord(group, reader))},
    ]);
  });

  read('', classRecord);

  read('/index2', (group, reader, query) => {
    // A missing or unreadable content type gives NaN and “0” gives 0; both are falsy and let every
    // kind through.
    const kind = Number(query.contentType);
    // The kind is compared on the finished record, so the posts are turned into records before
    // they are filtered and paged.
    const posts = postsOf(group).filter(reader.isShown).map(reader.post);
    return {
      posts: pageOf(
        posts.filter(post => !kind || post.contentType === kind),
        query,
      ),
    };
  });

  read('/search', (group, reader, query) => {
    const posts = postsOf(group).filter(reader.isShown);
    // A search of nothing but spaces lists all the shown posts. `total` counts what was found
    // before the paging.
    const found = query.search?.trim() ? findPosts(posts, query.search) : posts;
    return {posts: pageOf(found, query).map(reader.post), total: found.length};
  });

  // Those who write most stand first.
  read('/member', (group, reader, query) => {
    const posts = postsOf(group);
    // Somebody who has written here is listed even without being enrolled; the others need to be
    // enrolled or allowed to pin.
    const members = accounts
      .all()
      .map(account => ({account, numberPost: posts.filter(({by}) => by === account.id).length}))
      .filter(
        ({account, numberPost}) =>
          numberPost > 0 || isEnrolled(group, account) || mayPin(group, account),
      )
      .sort((one, other) => other.numberPost - one.numberPost);
    // Records are made for the requested page only, after the sorting that decides who is on it.
    return pageOf(members, query).map(({account, numberPost}) => ({
      ...reader.person(account.id),
      numberPost,
    }));
  });

  // Pins are kept as ids, and an id whose post can't be found any more drops out through the empty
  // array.
  read('/stickyPosts', (group, reader) =>
    (pinnedIn.get(group) ?? []).flatMap(id => community.post(id) ?? []).map(reader.post),
  );

  // Both routes end here. The checks go from the class to the right to pin and then to the ids,
  // and the pins change only once all have passed.
  function changePins(request: FastifyRequest<OfClass>, isPinning: boolean) {
    const user = accounts.require(request);
    const group = findClass(request.params.id);
    if (!group) return unknownClass;
    if (!mayPin(group, user)) return refuse('Bạn không có quyền ghim bài trong lớp này');
    const sent = request.body?.postIds;
    // Numbers and their text forms fall together: [12, “12”, 15] becomes [12, 15]. Anything but an
    // array counts as no choice.
    const ids = Array.isArray(sent) ? [...new Set(sent.map(Number))] : [];
    if (ids.length === 0) return refuse('Bạn chưa chọn bài viết nào');
    // These limits hold for pinning alone, so a post that has left the class can still be
    // unpinned.
    if (isPinning) {
      const own = postsOf(group).map(({id}) => id);
      // The limit is for one request, not for the class, whose pins can add up to more. The
      // message spells out the 6, so it has to change together with the constant.
      if (ids.length > MOST_PINNED_AT_ONCE) return refuse('Mỗi lần chỉ ghim được 6 bài viết');
      if (!ids.every(id => own.includes(id))) return refuse('Bài viết không còn trong lớp này');
    }
    // With 1, 2, 3 pinned, pinning 3 and 4 gives 3, 4, 1, 2: the chosen ones move to the front
    // without doubling. Unpinning 3 instead leaves 1, 2.
    const others = (pinnedIn.get(group) ?? []).filter(id => !ids.includes(id));
    pinnedIn.set(group, isPinning ? [...ids, ...others] : others);
    return answer(null);
  }

  api.post<OfClass>('/api/groups/:id/setStickyPost', async request => changePins(request, true));
  api.post<OfClass>('/api/groups/:id/removeStickyPost', async request =>
    changePins(request, false),
  );
};
