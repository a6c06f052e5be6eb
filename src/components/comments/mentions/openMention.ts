import {TAG_TYPE_MAP} from '@/config/constants/content';
import {directMentionAndTag} from '@/navigation/routing';
import type {TextTag} from './markup';

/** Opens the person, topic or product that a text mentions. */
export const openMention = ({type, id}: TextTag) =>
  directMentionAndTag(TAG_TYPE_MAP[type as keyof typeof TAG_TYPE_MAP] ?? 0, Number(id));
