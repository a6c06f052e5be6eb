import {StyleSheet, Text, View} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {RATING_TYPE} from '@/config/constants/shop';
import {Colors, Typography} from '@/theme';

type StarRatingComponentProps = {
  /** 0 to 5. */
  starCount: number;
  onStarRatingPress: (star: number) => void;
  disabled?: boolean;
  /** What is rated, a value of RATING_TYPE. */
  type?: string;
};

const STARS = [1, 2, 3, 4, 5];

/** Asks how good it was, in stars. */
export function StarRatingComponent({
  starCount,
  onStarRatingPress,
  disabled = false,
  type = RATING_TYPE.product,
}: StarRatingComponentProps) {
  const question =
    type === RATING_TYPE.practice
      ? 'Nội dung này có hữu ích với mẹ không?'
      : 'Bạn có hài lòng với sản phẩm này không?';
  return (
    <View style={styles.box}>
      <Text style={styles.question}>{question}</Text>
      <View role="radiogroup" aria-label={question} style={styles.stars}>
        {STARS.map(star => (
          <Touchable
            key={star}
            role="radio"
            aria-label={`${star} sao`}
            aria-checked={star === starCount}
            disabled={disabled}
            onPress={() => onStarRatingPress(star)}
            style={styles.star}
          >
            <FontIcon
              name="ic-star"
              size={30}
              color={star <= starCount ? Colors.yellow100 : Colors.ink100}
            />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {alignItems: 'center', paddingVertical: 12},
  question: {...Typography['14r'], color: Colors.ink900, textAlign: 'center'},
  stars: {flexDirection: 'row', marginTop: 4},
  star: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
});
