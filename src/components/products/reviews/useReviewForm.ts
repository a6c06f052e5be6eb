// The state of a review form, from its first star until the review has been accepted.
import {useEffect, useRef, useState} from 'react';
import {Keyboard} from 'react-native';
import {toldReason} from '@/api/envelope';
import type {Id} from '@/api/records';
import type {CriteriaSelection, WrittenReview} from '@/api/reviews/records';
import {useKeptWhileAway} from '@/components/hooks/useKeptWhileAway';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {RATING_TYPE} from '@/config/constants/shop';
import {showToast} from '@/navigation/modals';
import {onUserLeft} from '@/session/owner';
import {countUnsent, replaceUnsent, seeUnsent, takeUnsent} from '@/session/unsent';
import {isNullOrEmpty} from '@/utils/validators';
import type {CriteriaReviewHandle} from './CriteriaReview';
import type {ReviewPhoto} from './ProductRatingContent';

type Start = {
  /** What is reviewed; a product unless given. */
  type?: keyof typeof RATING_TYPE;
  star?: number;
  text?: string;
  images?: ReviewPhoto[];
  selectedCriteriaOptions?: CriteriaSelection;
  isReviewed?: boolean;
};

/** What is kept of a review, as `fits` takes it. */
const SHAPE = {star: 0, text: '', images: [{uri: ''}], selectedCriteriaOptions: [{id: 0}]};

const underWay = new Map<string, Promise<unknown>>();
onUserLeft(() => underWay.clear());

/**
 * `post` rejects with a text when there is something to tell the user. A review that is on its way, or
 * could not be sent, is there again when a form for the same `id` opens.
 */
export function useReviewForm(
  id: Id,
  post: (review: WrittenReview) => Promise<unknown>,
  given: Start = {},
) {
  const name = `review of ${given.type ?? RATING_TYPE.product} ${id}`;
  const [start] = useState(() =>
    given.isReviewed ? given : {...given, ...seeUnsent<Start>(name, SHAPE)},
  );
  const [star, setStar] = useState(start.star ?? 0);
  const [text, setText] = useState(start.text ?? '');
  const [images, setImages] = useState(start.images ?? []);
  const [stage, setStage] = useState<'writing' | 'sending' | 'sent'>(
    start.isReviewed ? 'sent' : 'writing',
  );
  const answers = useRef<CriteriaReviewHandle>(null);
  // What is changed while the review is on its way would look sent afterwards.
  const disabled = stage !== 'writing';

  function follow(sending: Promise<unknown>) {
    setStage('sending');
    sending.then(
      () => setStage('sent'),
      () => setStage('writing'),
    );
  }
  const followEarlier = useLatestCallback(() => {
    const sending = underWay.get(name);
    if (sending) follow(sending);
  });
  useEffect(() => followEarlier(), [followEarlier]);

  function keep() {
    const selectedCriteriaOptions = answers.current?.getSelectedCriteriaOptions();
    replaceUnsent(name, {star, text, images, selectedCriteriaOptions});
    return selectedCriteriaOptions;
  }
  useKeptWhileAway({
    isFree: disabled || (!text && images.length === 0),
    isKept: () => countUnsent(name) > 0,
    keep,
    forget: () => takeUnsent(name),
  });

  async function send() {
    Keyboard.dismiss();
    const selectedCriteriaOptions = keep();
    const sending = post({star, desc: text, images, selectedCriteriaOptions});
    underWay.set(name, sending);
    follow(sending);
    try {
      await sending;
      takeUnsent(name);
    } catch (reason) {
      showToast({message: toldReason(reason, 'Đã xảy ra lỗi khi tạo đánh giá!')});
    } finally {
      underWay.delete(name);
    }
  }

  // Each entry holds the props of one widget.
  return {
    stars: {starCount: star, onStarRatingPress: (count: number) => setStar(count), disabled},
    criteria: {
      ref: answers,
      disabled,
      selectedCriteriaOptions: start.selectedCriteriaOptions,
    },
    content: {
      text,
      images,
      disabled,
      onChangeText: setText,
      onSelectImage: (photo: ReviewPhoto) => setImages(photos => [...photos, photo]),
      onRemoveImage: (place: number) =>
        setImages(photos => photos.filter((_, index) => index !== place)),
    },
    button: {
      loading: stage === 'sending',
      disabled: stage === 'sent',
      isEmptyReviewContent: isNullOrEmpty(text),
      onPressWriteReview: send,
    },
  };
}

export type ReviewFormState = ReturnType<typeof useReviewForm>;
