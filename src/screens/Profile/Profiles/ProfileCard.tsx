// The top of a profile: the picture beside the counts, and under them who the user is.
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {UserProfileRecord} from '@/api/profiles/records';
import {TapArea} from '@/components/elements/TapArea';
import {Avatar} from '@/components/images/Avatar';
import {Colors, Typography} from '@/theme';
import {formatNumberInSingleLetterNotation} from '@/utils/numbers';
import {scale} from '@/utils/scaling';
import {openFollowers, openFollowing} from '../open';

type ProfileCardProps = {
  user: UserProfileRecord;
  /** Only her own counts lead to their lists. */
  isOwn: boolean;
  /** Lies on the picture. */
  badge?: ReactNode;
  /** Stands beside the name. */
  label?: ReactNode;
  /** Stands above the introduction. */
  subtitle?: string | null;
  buttons?: ReactNode;
};

export function ProfileCard({user, isOwn, badge, label, subtitle, buttons}: ProfileCardProps) {
  const {avatar, name, statistic, officialAccount} = user;
  const introduction = officialAccount?.description || user.introduction;
  const likes =
    statistic && (statistic.numberLikeAnswer ?? 0) + (statistic.numberLikeQuestion ?? 0);
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Avatar size={scale(80)} owner={avatar} source={{uri: avatar ?? ''}} indicator={badge} />
        <View style={styles.beside}>
          <View style={styles.row}>
            <Count
              title="Theo dõi"
              count={statistic?.numberFollowing}
              flex={99}
              onPress={isOwn && openFollowing}
            />
            <Count
              title="Người theo dõi"
              count={statistic?.numberFollower}
              flex={169}
              onPress={isOwn && openFollowers}
            />
            <Count title="Thích" count={likes} flex={62} />
          </View>
          {buttons ? <View style={[styles.row, styles.spaced]}>{buttons}</View> : null}
        </View>
      </View>
      <View style={[styles.row, styles.spaced]}>
        <Text role="heading" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <View>{label}</View>
      </View>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      {introduction ? <Text style={styles.introduction}>{introduction}</Text> : null}
    </View>
  );
}

type CountProps = {
  title: string;
  count?: number | null;
  flex: number;
  onPress?: false | (() => void);
};

function Count({title, count, flex, onPress}: CountProps) {
  const content = (
    <>
      <Text style={styles.count}>
        {typeof count === 'number' ? formatNumberInSingleLetterNotation(count) : '—'}
      </Text>
      <Text style={styles.caption}>{title}</Text>
    </>
  );
  return onPress ? (
    <TapArea onPress={onPress} style={{flex}}>
      {content}
    </TapArea>
  ) : (
    <View style={{flex}}>{content}</View>
  );
}

const styles = StyleSheet.create({
  card: {gap: 4, padding: 16, backgroundColor: Colors.white500},
  top: {flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 8},
  beside: {flex: 1, gap: 8},
  row: {flexDirection: 'row', alignItems: 'center'},
  spaced: {gap: 8},
  count: {...Typography['16b'], color: Colors.ink900, textAlign: 'center'},
  caption: {...Typography['12r'], color: Colors.ink400, textAlign: 'center'},
  name: {...Typography['16b'], flexShrink: 1, color: Colors.ink900},
  subtitle: {...Typography['14m'], color: Colors.ink900},
  introduction: {...Typography['14r'], color: Colors.ink900},
});
