// What is inside a practice, by its type. The areas of exercises, English and games add their
// types with `addPracticeContent`.
import {pictureUrl} from '../../records';
import {type Service, statePerService} from '../../service';
import {type Practice, TYPE} from './data/practices';
import {tracks} from './data/stories';

/** Gives `content`, and any further fields of the answer to GET practices/:id. */
type Content = (practice: Practice, origin: string) => {content: unknown; [field: string]: unknown};

/** The posts of the lectures that the feed's day card shows. */
const LECTURE_POSTS: Record<string, number> = {pregnancy: 31010, newborn: 41010};
const BLOCK = {text: 1, picture: 2};

const articleOf: Content = ({text, icons}, origin) => {
  const [first, ...others] = text.replaceAll('{origin}', origin).split('\n\n---\n\n');
  const picture = {type: BLOCK.picture, content: pictureUrl(origin, icons, 'wide')};
  const block = (content?: string) => ({type: BLOCK.text, content});
  return {content: [block(first), picture, ...others.map(block)]};
};

const contentsOf = statePerService(
  ({community}): Record<number, Content> => ({
    [TYPE.knowledge]: ({course, day}) => {
      const topic = course.topic === 'pregnancy' ? 'pregnancy' : 'newborn';
      const posts = community.posts().filter(post => post.photos?.length && post.topic === topic);
      return {content: {postId: posts[day % posts.length]?.id ?? LECTURE_POSTS[topic]}};
    },
    [TYPE.light]: (_practice, origin) => ({content: {video: `${origin}/clips/lullaby.mp4`}}),
    [TYPE.music]: (_practice, origin) => ({
      content: {tracks: tracks.map(({title, file}) => ({title, url: `${origin}/clips/${file}`}))},
    }),
    [TYPE.story]: ({text, icons}, origin) => ({
      content: {text, image: pictureUrl(origin, icons, 'wide')},
    }),
    [TYPE.article]: articleOf,
    [TYPE.exercise]: ({course}) => ({
      content: {exerciseId: course.id === 52 ? 5201 : course.id * 100 + 51, type: 1},
    }),
  }),
);

export function addPracticeContent(service: Service, type: number, content: Content) {
  contentsOf(service)[type] = content;
}

export const contentOf = (service: Service, practice: Practice, origin: string) =>
  contentsOf(service)[practice.type]?.(practice, origin) ?? {content: null};
