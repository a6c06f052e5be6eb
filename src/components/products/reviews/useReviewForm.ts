// The state of a review form, from its first star until the review has been accepted.
import {useEffect, useRef, useState, useSyncExternalStore} from 'react';
import {Keyboard} from 'react-native';
import {toldReason} from '@/api/envelope';
import type {Id} from '@/api/records';
import type {CriteriaSelection, WrittenReview} from '@/api/reviews/records';
import {useDraft} from '@/components/hooks/useDraft';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {RATING_TYPE} from '@/config/constants/shop';
import {showToast} from '@/navigation/modals';
import {onUserLeft} from '@/session/owner';
import {onUnsentChanged} from '@/session/unsent';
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
 * `post` rejects with a text when there is something to tell the user. What she has written is there again
 * when a form for the same `id` opens, until it is accepted.
 */
export function useReviewForm(
  id: Id,
  post: (review: WrittenReview) => Promise<unknown>,
  given: Start = {},
) {
  const name = `review of ${given.type ?? RATING_TYPE.product} ${id}`;
  const [start] = useState(given);
  const draft = useDraft<Start>({
    form: name,
    shape: SHAPE,
    blank: start,
    isFree: review => review === start,
    isEmpty: ({text, images}) => !text && !images?.length,
  });
  const review = start.isReviewed ? start : draft.content;
  const {star = 0, text = '', images = []} = review;
  const change = (part: Partial<Start>) => draft.change(all => ({...all, ...part}));
  const [stage, setStage] = useState<'writing' | 'sending' | 'sent'>(
    start.isReviewed ? 'sent' : 'writing',
  );
  const answers = useRef<CriteriaReviewHandle>(null);
  // What is changed while the review is on its way would look sent afterwards.
  const disabled = stage !== 'writing';

  function follow(sending: Promise<unknown>) {
    setStage('sending');
    const sent = draft.read();
    sending.then(
      () => {
        draft.forget(sent);
        setStage('sent');
      },
      () => setStage('writing'),
    );
  }
  // Another form may have sent it: one that has closed since, or one that lies over this.
  const earlier = useSyncExternalStore(onUnsentChanged, () => underWay.get(name));
  const followEarlier = useLatestCallback((sending: Promise<unknown>) => {
    if (stage === 'writing') follow(sending);
  });
  useEffect(() => {
    if (earlier) followEarlier(earlier);
  }, [earlier, followEarlier]);

  async function send() {
    Keyboard.dismiss();
    const selectedCriteriaOptions = answers.current?.getSelectedCriteriaOptions();
    const sending = post({star, desc: text, images, selectedCriteriaOptions});
    underWay.set(name, sending);
    // By this, the other open forms hear of it.
    change({selectedCriteriaOptions});
    follow(sending);
    try {
      await sending;
    } catch (reason) {
      showToast({message: toldReason(reason, 'Đã xảy ra lỗi khi tạo đánh giá!')});
    } finally {
      underWay.delete(name);
    }
  }

  // Each entry holds the props of one widget.
  return {
    stars: {starCount: star, onStarRatingPress: (star: number) => change({star}), disabled},
    criteria: {
      ref: answers,
      disabled,
      selectedCriteriaOptions: review.selectedCriteriaOptions,
      onChange: (selectedCriteriaOptions: CriteriaSelection) => change({selectedCriteriaOptions}),
    },
    content: {
      text,
      images,
      disabled,
      onChangeText: (text: string) => change({text}),
      onSelectImage: (photo: ReviewPhoto) =>
        draft.change(({images = [], ...all}) => ({...all, images: [...images, photo]})),
      onRemoveImage: (place: number) =>
        change({images: images.filter((_, index) => index !== place)}),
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
