import {StyleSheet, Text} from 'react-native';
import {ReminderBand} from '@/components/feed/ReminderBand';
import {Colors} from '@/theme';

type FeedRatingHeaderProps = {name?: string; image?: string; onPressClose: () => void};

/** Reminds the user of what she has bought. */
export const FeedRatingHeader = ({name = '', image, onPressClose}: FeedRatingHeaderProps) => (
  <ReminderBand
    image={image}
    text={
      <Text>
        Bạn vừa mua sản phẩm <Text style={styles.name}>{name}</Text>
      </Text>
    }
    onPressClose={onPressClose}
  />
);

const styles = StyleSheet.create({name: {color: Colors.primaryA500}});
