import {type StyleProp, View, type ViewStyle} from 'react-native';
import {sumOf} from '../price';
import {Stars} from '../Stars';
import {starFillsOf} from './ratings';

type StarRatingReviewProps = {rate?: number; size?: number; style?: StyleProp<ViewStyle>};

/** The mean of many ratings as five stars. */
export const StarRatingReview = ({rate = 2, size = 15, style}: StarRatingReviewProps) => (
  <View role="img" aria-label={`${Math.round(rate * 10) / 10} sao`} style={style}>
    <View aria-hidden>
      <Stars rating={sumOf(starFillsOf(rate), fill => fill)} size={size} />
    </View>
  </View>
);
