import {useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import type {ListTraits} from '@/analytics';
import type {PostRecord} from '@/api/posts';
import {Button} from '@/components/elements/Button';
import {Touchable} from '@/components/elements/Touchable';
import {usePostOptions} from '@/components/PostCards';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {Colors} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {iconShadow} from './iconShadow';

type VideoPostDetailHeaderProps = {
  post: PostRecord;
  isComing: boolean;
  analyticsTraits: ListTraits;
  onPressClose: () => void;
};

/** The way back, and what can be done with the post. */
export function VideoPostDetailHeader({
  post,
  isComing,
  analyticsTraits,
  onPressClose,
}: VideoPostDetailHeaderProps) {
  const traits = useMemo(
    () => ({...analyticsTraits, action: '', post_id: post.id, ad_id: post.ads?.id ?? null}),
    [analyticsTraits, post.id, post.ads?.id],
  );
  const {openOptionsMenu} = usePostOptions(post, FIREBASE_LOG_EVENT.postInstantEngage, traits);
  return (
    <View style={styles.bar}>
      <Touchable aria-label="Quay lại" hitSlop={9} onPress={onPressClose} style={styles.back}>
        <Icon source={IconAssets.ic_back} width={18} height={18} fill={Colors.white500} />
      </Touchable>
      {!isComing && (
        <Button
          icon="ic-more-sit"
          iconSize={24}
          iconColor={Colors.white500}
          onPress={openOptionsMenu}
          style={styles.options}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 48,
    paddingLeft: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    filter: iconShadow,
    pointerEvents: 'box-none',
  },
  back: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white400,
  },
  options: {width: 48, height: 48},
});
