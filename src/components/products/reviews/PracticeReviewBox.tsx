// The form under a practice in which a parent rates it.
import {useQuery} from '@tanstack/react-query';
import {memo, useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {type Id, listOf} from '@/api/records';
import {fetchReviewCriteria, sendReview} from '@/api/reviews/practice';
import {RATING_TYPE} from '@/config/constants/shop';
import {showToast} from '@/navigation/modals';
import {Colors} from '@/theme';
import {ReviewForm} from './ReviewForm';
import {useReviewForm} from './useReviewForm';
import {useStorePrompt} from './useStorePrompt';

type PracticeReviewBoxProps = {
  practiceId: Id;
  isShowBoxReview?: boolean | null;
  onCreateReviewSuccess?: () => void;
};

type PracticeFormProps = {
  practiceId: Id;
  offerStorePrompt: () => Promise<boolean>;
  onSent: () => void;
};

const type = RATING_TYPE.practice;

export const PracticeReviewBox = memo(function PracticeReviewBox(props: PracticeReviewBoxProps) {
  const {practiceId, isShowBoxReview} = props;
  const offerStorePrompt = useStorePrompt();
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });

  // Another practice may have come into the box while the review was on its way.
  function onSent() {
    if (latest.current.practiceId === practiceId) latest.current.onCreateReviewSuccess?.();
  }

  if (!isShowBoxReview) return null;
  return (
    <PracticeForm
      key={practiceId}
      practiceId={practiceId}
      offerStorePrompt={offerStorePrompt}
      onSent={onSent}
    />
  );
});

function PracticeForm({practiceId, offerStorePrompt, onSent}: PracticeFormProps) {
  const {data: criteria} = useQuery({
    queryKey: ['criteria', type, practiceId],
    queryFn: () => fetchReviewCriteria(type, practiceId),
  });
  const form = useReviewForm(
    practiceId,
    async review => {
      const isAccepted = await sendReview(
        {...review, objectType: type, objectValue: practiceId, title: 'Đánh giá bài học'},
        () => showToast({message: 'Không thể tải ảnh lên'}),
      );
      if (!isAccepted) throw new Error('The review was refused');
      onSent();
    },
    {type},
  );

  async function onStarRatingPress(star: number) {
    if (!(await offerStorePrompt())) form.stars.onStarRatingPress(star);
  }

  return (
    <View style={styles.box}>
      <ReviewForm
        form={{...form, stars: {...form.stars, onStarRatingPress}}}
        id={practiceId}
        type={type}
        criteria={listOf(criteria)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    borderTopWidth: 1,
    borderTopColor: Colors.ink50,
    backgroundColor: Colors.white500,
  },
});
