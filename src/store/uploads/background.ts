// Videos that `BackgroundUpload` sends, together with their post.
import type {Store} from '@reduxjs/toolkit';
import {getRequestUrl, url} from '@/api';
import type {CreatePostPayload} from '@/api/composer/records';
import {sendOrFindPost} from '@/api/composer/requests';
import {getCDNUploadDomains, uploadVideoInParts} from '@/api/uploadDriver';
import {VIDEO_METADATA_ADDRESS} from '@/api/uploads';
import {VIDEO_CHUNK_MAX_SIZE} from '@/config/constants/uploads';
import {BackgroundUpload} from '@/platform/backgroundUpload';
import {Storage} from '@/session/Storage';
import type {RootState} from '../reducer';
import {createFakeUploadingPost, removeUploadingPost} from './actions';
import {emitProgress, giveBack, notifyFailure} from './reports';
import {findStored, releasePost} from './waiting';

type BackgroundPost = {
  id: number;
  post: CreatePostPayload;
  uri?: string;
  allowCompression: boolean;
};

/** Tells whether the work was taken. */
export async function startInBackground({id, post, uri, allowCompression}: BackgroundPost) {
  // The token is read before the wait and compared after it. If it went from "a" to "b" while the
  // addresses were fetched, the post would go out with a token of the past, so the work isn't
  // taken.
  const {accessToken} = Storage;
  const address = (await getCDNUploadDomains())?.video;
  if (!address || !uri || !accessToken || accessToken !== Storage.accessToken) return false;
  return BackgroundUpload.startBackgroundUploadVideo(
    id,
    address,
    VIDEO_METADATA_ADDRESS,
    uri,
    VIDEO_CHUNK_MAX_SIZE,
    allowCompression,
    {
      url: getRequestUrl(url.creatPost),
      method: 'POST',
      authorization: `Bearer ${accessToken}`,
      data: JSON.stringify(post),
    },
  ).then(
    () => true,
    () => false,
  );
}

function parse(text = '') {
  // A text that is missing, broken or "null" gives an empty object, so that callers can read
  // fields from the result without a check.
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

/** Lets the works run for whoever is signed in, and reports on them as on every other upload. */
export function superviseBackgroundUploads(store: Store<RootState>) {
  BackgroundUpload.onUploading(({workId, progress = 0}) => {
    // The ends of the range are left out: 100 is told by `onSuccess`, which has the post.
    if (progress > 0 && progress < 100) emitProgress('onProgress', workId, progress);
  });
  BackgroundUpload.onSuccess(({workId, response}) =>
    emitProgress('onSuccess', workId, 100, parse(response).data),
  );
  const postOf = (workId: number) =>
    store.getState().uploadingPosts.data.find(({id}) => id === workId);
  BackgroundUpload.onFailure(async ({workId, response}) => {
    // The application may have been closed while the service was storing the post.
    const unanswered = response ? undefined : postOf(workId);
    if (unanswered && (await findStored(unanswered))) return;
    emitProgress('onFailure', workId, 0);
    const {status, msg} = parse(response);
    // Read afresh, because the entry may have changed or gone during the search above.
    const post = postOf(workId);
    // Only a refusal (status 0) of a post that has a form goes on below. Other posts stay in the
    // feed as failed, where they can be tried again.
    if (status !== 0 || !post?.written) return notifyFailure(msg);
    releasePost(workId);
    store.dispatch(removeUploadingPost(workId));
    giveBack(post.written, msg);
  });

  let token = '';
  function followSession() {
    const {user, accessToken} = store.getState().app;
    // The store calls this after every action, so an unchanged token must end it here; otherwise
    // each action would open the session again.
    if (accessToken === token) return;
    token = accessToken;
    if (!token || !user?.id) return BackgroundUpload.closeSession();
    const session = {
      userId: user.id,
      authorization: `Bearer ${token}`,
      uploadVideo: uploadVideoInParts,
      createPost: sendOrFindPost,
    };
    BackgroundUpload.openSession(session, ({workId, task, file}) => {
      // The work brings only the path of its file, so the size is left at 0.
      const video = {uri: file, width: 0, height: 0};
      store.dispatch(
        createFakeUploadingPost(workId, 'background', parse(task.data), [video], 'video'),
      );
    });
  }
  store.subscribe(followSession);
  // A subscriber hears of later actions only; this call takes up a session that is there already.
  followSession();
}
