import {StyleSheet, Text} from 'react-native';
import {RATING_TYPE} from '@/config/constants/shop';
import {Colors, Typography} from '@/theme';

const NOTES = {
  [RATING_TYPE.product]: {
    good: '*Chia sẻ hình ảnh về sản phẩm của bạn, điều này sẽ giúp mọi người mua sắm tốt hơn!',
    bad: '*Vemalo xin lỗi vì đã khiến cho quý khách không hài lòng về Chất lượng sản phẩm, dịch vụ. Vui lòng để lại cho chúng tôi đánh giá chi tiết hơn, đội ngũ CSKH của chúng tôi sẽ tiếp nhận và trợ giúp bạn.',
  },
  [RATING_TYPE.practice]: {
    good: 'Cảm ơn đánh giá của mẹ, đây là động lực to lớn để Vemalo tiếp tục hoàn thiện chất lượng hơn',
    bad: 'Vemalo chân thành xin lỗi mẹ vì chất lượng chưa đạt được kỳ vọng của mẹ. Vemalo sẽ nỗ lực cải tiến nhiều hơn!',
  },
};

type RatingDescriptionProps = {
  isGoodReview: boolean;
  /** What is rated, a value of RATING_TYPE. */
  type?: keyof typeof NOTES;
};

/** Thanks for a good review, apologises for a bad one. */
export const RatingDescription = ({
  isGoodReview,
  type = RATING_TYPE.product,
}: RatingDescriptionProps) => (
  <Text style={styles.note}>{NOTES[type][isGoodReview ? 'good' : 'bad']}</Text>
);

const styles = StyleSheet.create({
  note: {...Typography['12r'], marginVertical: 12, fontStyle: 'italic', color: Colors.ink400},
});
