// Events about the signed-in user, a post or another user. They go straight to the analytics
// service: no screen or campaign comes along, and what these functions build is sent as it is.
import {POST_TYPE} from '@/config/constants/content';
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';
import {isNullOrEmpty} from '@/utils/validators';
import type {Traits} from './types';

type Identified = {id?: number | string | null};

type LoggedPost = Identified & {
  type?: number | null;
  contentType?: number | null;
  content?: string | null;
  videos?: readonly {url?: string | null}[] | null;
  products?: readonly Identified[] | null;
  topics?: readonly Identified[] | null;
  group?: Identified | null;
  isAds?: number | boolean | null;
  algoVersion?: number | string | null;
  questionableType?: string | null;
  questionableId?: number | null;
  stageFilterValueId?: number | null;
};

/**
 * The longest text that still counts as short: 88 characters are short, 89 are long.
 */
const LONG_STATUS_LENGTH = 88;

/**
 * A status is judged by its text alone, and missing text has length 0. Any other type is a video
 * or a photo, depending on the address of its first video; later videos aren't looked at.
 */
export function checkPostTypeEvent(post: LoggedPost) {
  if (post.type === POST_TYPE.status) {
    return (post.content ?? '').length > LONG_STATUS_LENGTH ? 'long_status' : 'short_status';
  }
  return isNullOrEmpty(post.videos?.[0]?.url) ? 'photo' : 'video';
}

/** Only a missing value takes the default: null becomes the text "null". */
const textOf = (value: unknown, missing = '0') => (value === undefined ? missing : String(value));

/**
 * Products 5 and 9 become "5,9"; a missing list gives an empty text. A record without an id leaves
 * an empty place between the commas.
 */
const idsOf = (records?: readonly Identified[] | null) =>
  (records ?? []).map(({id}) => id).join(',');

/**
 * Read anew for each event, so a change of user shows in the next one.
 */
const signedInUser = () => ({user_id: textOf(Storage.user?.id)});

/**
 * The extra traits are spread last and replace built fields of the same name, user_id included. A
 * failure of the service reaches whoever awaits this, unlike events sent through the client.
 */
export async function logPostEvent(eventName: string, post: LoggedPost, extra: Traits = {}) {
  await logEvent(eventName, {
    post_type: checkPostTypeEvent(post),
    content_id: textOf(post.id),
    content_type: textOf(post.type),
    post_content_type: textOf(post.contentType),
    ...signedInUser(),
    products: idsOf(post.products),
    is_ad: textOf(post.isAds),
    algo_version: textOf(post.algoVersion),
    content_topics: idsOf(post.topics),
    content_group: textOf(post.group?.id),
    questionable_type: textOf(post.questionableType, ''),
    questionable_id: textOf(post.questionableId),
    stage: String(post.stageFilterValueId),
    ...extra,
  });
}

/**
 * Carries no user id unless the extra traits bring one.
 */
export async function logSignInEvent(eventName: string, method: string, extra: Traits = {}) {
  await logEvent(eventName, {method, ...extra});
}

/**
 * Tells two users apart: target_user_id is the one acted on, user_id the one signed in.
 */
export async function logTargetUserEvent(
  eventName: string,
  target: Identified & {type?: number | null},
  extra: Traits = {},
) {
  await logEvent(eventName, {
    target_user_id: textOf(target.id),
    target_user_type: textOf(target.type),
    ...signedInUser(),
    ...extra,
  });
}

export async function logUserInfo(eventName: string, extra: Traits = {}) {
  await logEvent(eventName, {...signedInUser(), ...extra});
}
