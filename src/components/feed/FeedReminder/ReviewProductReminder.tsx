// A short review of a product that the user has bought, without leaving the feed.
import {memo, useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import {
  ButtonSendReview,
  CriteriaReview,
  type CriteriaReviewHandle,
  FeedRatingHeader,
  ProductRatingContent,
  RatingDescription,
  type ReviewPhoto,
  StarRatingComponent,
  useReviewCriteria,
} from '@/components/products/reviews';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {RATING_TYPE} from '@/config/constants/shop';
import type {AppDispatch} from '@/store';
import {hideFeedReminders, type ReviewReminder} from '@/store/feed/reminder';
import {Colors} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {useSendReview} from './useSendReview';

const GOOD_REVIEW = 3;

const report = (event: string) => {
  logUserInfo(event, {item_name: 'feed_write_review'}).catch(() => {});
};

export const ReviewProductReminder = memo(function ReviewProductReminder({
  data: {id = 0, name = '', image = '', orderItemId = 0},
}: {
  data: ReviewReminder;
}) {
  const dispatch = useDispatch<AppDispatch>();
  const [star, setStar] = useState(0);
  const [text, setText] = useState('');
  const [images, setImages] = useState<ReviewPhoto[]>([]);
  const criteria = useReviewCriteria(RATING_TYPE.product);
  const answers = useRef<CriteriaReviewHandle>(null);
  const {isSending, isSent, send} = useSendReview(id);

  useEffect(() => report(FIREBASE_LOG_EVENT.itemImpression), []);

  return (
    <View style={styles.block}>
      <FeedRatingHeader
        name={name}
        image={image}
        onPressClose={() => dispatch(hideFeedReminders.request({type: 'review', id: orderItemId}))}
      />
      <View style={styles.form}>
        <StarRatingComponent starCount={star} onStarRatingPress={setStar} disabled={isSent} />
        {star > 0 && (
          <>
            {criteria.length > 0 && (
              <CriteriaReview ref={answers} criteriaRates={criteria} id={id} disabled={isSent} />
            )}
            <ProductRatingContent
              text={text}
              images={images}
              disabled={isSent}
              onChangeText={setText}
              onSelectImage={photo => setImages(photos => [...photos, photo])}
              onRemoveImage={place =>
                setImages(photos => photos.filter((_photo, index) => index !== place))
              }
            />
            <RatingDescription isGoodReview={star >= GOOD_REVIEW} />
            <ButtonSendReview
              loading={isSending}
              disabled={isSent}
              isEmptyReviewContent={isNullOrEmpty(text)}
              onPressWriteReview={() => {
                report(FIREBASE_LOG_EVENT.itemClick);
                const selectedCriteriaOptions = answers.current?.getSelectedCriteriaOptions();
                send({star, desc: text, images, selectedCriteriaOptions});
              }}
            />
          </>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  block: {width: '100%', marginBottom: 10, backgroundColor: Colors.white500},
  form: {paddingHorizontal: 12, paddingBottom: 12},
});
