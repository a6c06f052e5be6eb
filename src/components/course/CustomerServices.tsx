import {Image} from 'expo-image';
import {useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {userTraits} from '@/analytics/userTraits';
import type {Id} from '@/api/records';
import {PressableScale} from '@/components/elements/PressableScale';
import {fetchRemoteValue} from '@/config/remoteConfig';
import {REMOTE_CONFIG_DEFAULTS} from '@/config/remoteConfigDefaults';
import {followOutsideLink} from '@/navigation/outsideLinks';
import {logEvent} from '@/platform/analytics';
import {Colors, circle} from '@/theme';

type CustomerServicesProps = {
  /** Moves the sticker. */
  styleSticker?: StyleProp<ViewStyle>;
  /** A smaller one that stands in a top bar, where it covers nothing. */
  isInBar?: boolean;
  /** The exercise that the user needs help with. */
  exerciseId?: Id | null;
};

const BUILT_IN = REMOTE_CONFIG_DEFAULTS.ZaloConnectUR;

/** A floating sticker that opens the chat with customer care. */
export function CustomerServices({styleSticker, isInBar, exerciseId}: CustomerServicesProps) {
  const {bottom} = useSafeAreaInsets();
  const [link, setLink] = useState(BUILT_IN.zaloConnectURL);
  useEffect(() => {
    fetchRemoteValue({key: 'ZaloConnectUR', fallback: BUILT_IN}).then(
      config => config?.zaloConnectURL && setLink(config.zaloConnectURL),
      () => {},
    );
  }, []);

  function openChat() {
    followOutsideLink(link);
    if (!exerciseId) return logEvent('zalo_support_button_click', userTraits());
    logEvent('exercise_support_button_click', {
      exercise_id: String(exerciseId),
      support_link: link,
    });
  }

  const size = isInBar ? styles.small : styles.large;
  return (
    <View
      style={[
        isInBar ? styles.inBar : [styles.floating, {marginBottom: bottom}],
        size,
        styleSticker,
      ]}
    >
      <PressableScale
        aria-label="Nhắn tin với bộ phận hỗ trợ"
        onPress={openChat}
        style={[styles.disc, size]}
      >
        <Image source={require('@assets/imgs/course/img_customer_service.webp')} style={size} />
      </PressableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  floating: {position: 'absolute', right: 16, bottom: 70},
  inBar: {marginRight: 12},
  large: circle(56),
  small: circle(40),
  disc: {...Colors.shadow_3, backgroundColor: Colors.white500},
});
