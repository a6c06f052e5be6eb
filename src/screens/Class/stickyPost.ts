// What the compact card shows of a post, and where it leads.
import type {PostRecord} from '@/api/posts';
import {readableText} from '@/components/comments/mentions/markup';
import {POST_EDIT_MODE} from '@/config/constants/content';
import {USER_TYPES} from '@/config/constants/users';
import {getUserLabel} from '@/utils/helpers/display';
import {firstOf} from '@/utils/texts';

const LABELLED: unknown[] = [USER_TYPES.student, USER_TYPES.teacher, USER_TYPES.teacherAssistant];

/** A post without a title has the word "none" in its place. */
const titleOf = ({title}: PostRecord) => (title === 'none' ? '' : (title ?? ''));

function pictureOf({videos, images}: PostRecord) {
  const [video, image] = [videos?.[0], images?.[0]];
  return video
    ? video.gifUrl || video.previewUrl || video.thumbnail
    : image?.bigger_url || image?.url || image?.full_url;
}

export function previewOf(post: PostRecord) {
  const isMarkdown = post.editMode === POST_EDIT_MODE.textMarkDown;
  const type = post.user?.type ?? undefined;
  return {
    title: isMarkdown ? post.seoTitle : titleOf(post),
    text: readableText((isMarkdown ? post.shortDescription : post.content) ?? ''),
    picture: pictureOf(post),
    userLabel: LABELLED.includes(type) ? getUserLabel(type) : undefined,
  };
}

/** Its title, or the beginning of a post that has none. */
export const nameOf = (post: PostRecord) => titleOf(post) || firstOf(previewOf(post).text, 60);

/** The feed of videos can't play those of YouTube. */
export const opensAsVideo = ({videos}: PostRecord) =>
  !!videos?.[0] && !videos[0].url?.includes('www.youtube.com');
