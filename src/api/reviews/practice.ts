// Requests about the reviews of practices.
import {IMAGE_UPLOAD_TYPE} from '@/config/constants/uploads';
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {accepted} from '../envelope';
import type {Id} from '../records';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';
import {pathId} from '../shop/reading';
import type {RatingSummary} from '../shop/records';
import type {UploadedImage} from '../uploadDriver';
import {uploadPhoto} from '../uploads';
import {reviewOnce} from './once';
import type {ReviewCriteria, WrittenReview} from './records';

/** `objectType` is a value of RATING_TYPE, and `objectValue` the id of what is reviewed. */
export const fetchReviewCriteria = async (objectType: string, objectValue: Id) =>
  accepted(
    await request<ApiResponse<ReviewCriteria | null>>(
      getRequestUrl(url.reviews, {partial: 'show'}, {objectType, objectValue}),
    ),
  ) ?? null;

/**
 * Returns the whole answer, since `reviewOnce` unwraps it itself.
 */
const fetchRatings = (practiceId: Id) =>
  request<ApiResponse<RatingSummary>>(
    getRequestUrl('practices', {parentId: pathId(practiceId), partial: url.ratings}),
  );

export const fetchPracticeRatings = async (practiceId: Id) =>
  accepted(await fetchRatings(practiceId));

/** Each photo is tried once. One that the host doesn't take is left out. */
async function uploadInTurn(photos: NonNullable<WrittenReview['images']>) {
  const uploaded: UploadedImage[] = [];
  // Spares the request for an upload address when there is nothing to upload.
  if (photos.length === 0) return uploaded;
  const {data} = await request<ApiResponse<{image?: string}>>(getRequestUrl('urlUploadFile'));
  for (const {uri, width, height, tags = []} of photos) {
    // One after another, so `uploaded` keeps the order of `photos`. They all share the one address
    // that was asked for above.
    const answer = await uploadPhoto(uri, {type: IMAGE_UPLOAD_TYPE.question}, data?.image);
    const name = answer?.data?.image_name;
    // An answer without a name counts as a photo that wasn't taken; the caller notices it by the
    // shorter list.
    if (name) uploaded.push({width, height, name, image: name, tags});
  }
  return uploaded;
}

type Review = WrittenReview & {objectType: string; objectValue: Id; title: string};

/** Tells whether the service has accepted the review. */
export async function sendReview(review: Review, onPhotosLeftOut?: () => void): Promise<boolean> {
  const {star, title, desc, objectType, objectValue, selectedCriteriaOptions} = review;
  const photos = review.images ?? [];
  const images = await uploadInTurn(photos);
  // With three photos and two names the callback runs once, and the review still goes out with the
  // two.
  if (images.length < photos.length) onPhotosLeftOut?.();
  // An empty or missing selection spreads nothing, so its key is then absent from the body.
  const body = {
    star,
    title,
    desc,
    objectType,
    objectValue,
    images,
    ...(selectedCriteriaOptions?.length && {selectedCriteriaOptions}),
  };
  // The photos are uploaded by now, so a look after a lost answer repeats only the reading of the
  // ratings. These are read by `objectValue`, which therefore has to be the id of a practice.
  const answer = await reviewOnce(
    () => request(getRequestUrl(url.reviews), 'POST', body),
    () => fetchRatings(objectValue),
  );
  // A review found after a lost answer comes back as `{status: 1}` and counts too. One that isn't
  // found rejects instead of giving false.
  return answer?.status === 1;
}
