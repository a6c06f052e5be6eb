// The topics that a writer can choose from, and the posts that she hands in.
import type {Post, Submitted} from '../../data/posts';
import {shelves, type TopicName, topics} from '../../data/topics';
import {answer, refuse} from '../../envelope';
import {readerOf} from '../../postRecords';
import {type Domain, uploadOriginOf} from '../../service';

/**
 * The body as the client sends it. These types aren't enforced at run time, so the handler checks
 * lists and texts before it uses them.
 */
type NewPost = Partial<Omit<Submitted, 'topics' | 'images' | 'video'>> & {
  title?: string;
  desc?: string;
  topicId?: number[];
  products?: number[];
  images?: {name?: string}[];
  videos?: {name?: string}[];
};

/**
 * The default of type, while QUESTION is that of contentType. They are separate fields that happen
 * to share a number.
 */
const ARTICLE = 2;
const QUESTION = 2;
const MOST_TOPICS = 3;
const MOST_PHOTOS = 6;

/**
 * Keyed by contentType. A number that isn't here makes the post an article.
 */
const KINDS: Record<number, Post['kind']> = {
  1: 'article',
  2: 'question',
  3: 'confide',
  4: 'review',
};

const topicNames = Object.keys(topics) as TopicName[];
const brief = (topic: TopicName) => ({id: topics[topic].id, name: topics[topic].name});
/**
 * Whatever isn't an array, null included, counts as an empty list.
 */
const listOf = <Item>(value?: Item[]) => (Array.isArray(value) ? value : []);

export const addNewPosts: Domain = service => {
  const {api, accounts, community} = service;

  api.get('/api/v1/post/categories', async () =>
    answer([
      {
        topics: shelves.map(({id, name, topics}) => ({id, name, children: topics.map(brief)})),
      },
    ]),
  );

  api.post<{Body?: NewPost}>('/api/posts', async request => {
    const user = accounts.require(request);
    const body = request.body ?? {};
    const text = typeof body.desc === 'string' ? body.desc : '';
    // Turns upload names into the addresses under which uploads.ts serves them. A name like
    // abc_800x600.jpeg passes, while one with a slash or a second dot is silently dropped.
    const files = (uploads?: NewPost['images']) =>
      listOf(uploads)
        .filter(upload => /^[\w-]+\.\w+$/.test(upload?.name ?? ''))
        .map(({name}) => `${uploadOriginOf(request, service)}/files/${name}`);
    const images = files(body.images);
    // Only the first video with a usable name is kept.
    const [video] = files(body.videos);
    // This looks at the filtered lists, so a post whose only uploads have unusable names is
    // refused as empty.
    if (!text && !images.length && !video) return refuse('Bài viết chưa có nội dung');
    if (images.length > MOST_PHOTOS) return refuse('Chỉ được đăng tối đa 6 ảnh');
    // The limit counts the ids as sent, including those that name no listed topic.
    if (listOf(body.topicId).length > MOST_TOPICS) return refuse('Chọn tối đa 3 chủ đề');

    // Ids that name no listed topic, such as that of product questions, only tell what a post is for.
    const chosen = listOf(body.topicId).flatMap(id =>
      topicNames.filter(name => topics[name].id === Number(id)),
    );
    // A post without a contentType becomes a question.
    const contentType = body.contentType ?? QUESTION;
    const products = listOf(body.products).map(Number);
    // The first chosen topic is the one the post is filed under, and submitted keeps them all.
    // With none chosen, a post with products goes to reviews and any other to family. The title
    // 'none' counts as no title.
    const post = community.addPost({
      by: user.id,
      topic: chosen[0] ?? (products.length ? 'reviews' : 'family'),
      kind: KINDS[contentType] ?? 'article',
      title: typeof body.title === 'string' && body.title !== 'none' ? body.title : undefined,
      text,
      products,
      submitted: {
        type: body.type ?? ARTICLE,
        contentType,
        topics: chosen.map(brief),
        images,
        video,
        groupId: Number(body.groupId) || undefined,
        questionableId: Number(body.questionableId) || undefined,
        questionableType: body.questionableType,
        extraData: body.extraData,
      },
    });
    return answer(readerOf(service, request).post(post));
  });
};
