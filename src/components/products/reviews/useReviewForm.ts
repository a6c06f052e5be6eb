// The state of a review form, from its first star until the review has been accepted.
import {useRef, useState} from 'react';
import {Keyboard} from 'react-native';
import type {WrittenReview} from '@/api/reviews/records';
import {showToast} from '@/navigation/modals';
import {isNullOrEmpty} from '@/utils/validators';
import type {CriteriaReviewHandle} from './CriteriaReview';
import type {ReviewPhoto} from './ProductRatingContent';

type Start = {star?: number; text?: string; images?: ReviewPhoto[]; isReviewed?: boolean};

/** `post` rejects with a text when there is something to tell the user. */
export function useReviewForm(
  post: (review: WrittenReview) => Promise<unknown>,
  start: Start = {},
) {
  const [star, setStar] = useState(start.star ?? 0);
  const [text, setText] = useState(start.text ?? '');
  const [images, setImages] = useState(start.images ?? []);
  const [stage, setStage] = useState<'writing' | 'sending' | 'sent'>(
    start.isReviewed ? 'sent' : 'writing',
  );
  const answers = useRef<CriteriaReviewHandle>(null);
  // What is changed while the review is on its way would look sent afterwards.
  const disabled = stage !== 'writing';

  async function send() {
    Keyboard.dismiss();
    setStage('sending');
    const selectedCriteriaOptions = answers.current?.getSelectedCriteriaOptions();
    try {
      await post({star, desc: text, images, selectedCriteriaOptions});
      setStage('sent');
    } catch (reason) {
      setStage('writing');
      const message = typeof reason === 'string' && reason;
      showToast({message: message || 'Đã xảy ra lỗi khi tạo đánh giá!'});
    }
  }

  // Each entry holds the props of one widget.
  return {
    stars: {starCount: star, onStarRatingPress: (count: number) => setStar(count), disabled},
    criteria: {ref: answers, disabled},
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
