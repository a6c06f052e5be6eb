import {Image} from 'expo-image';
import {useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {userTraits} from '@/analytics/userTraits';
import type {Id} from '@/api/records';
import {PressableScale} from '@/components/elements/PressableScale';
import {fetchRemoteValue} from '@/config/remoteConfig';
import {REMOTE_CONFIG_DEFAULTS} from '@/config/remoteConfigDefaults';
import {followOutsideLink} from '@/navigation/outsideLinks';
import {logEvent} from '@/platform/analytics';
import {Colors} from '@/theme';

type CustomerServicesProps = {
  /** Moves the sticker; with `top` it leaves the bottom. */
  styleSticker?: StyleProp<ViewStyle>;
  /** The exercise that the user needs help with. */
  exerciseId?: Id | null;
};

const BUILT_IN = REMOTE_CONFIG_DEFAULTS.ZaloConnectUR;

/** A floating sticker that opens the chat with customer care. */
export function CustomerServices({styleSticker, exerciseId}: CustomerServicesProps) {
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

  return (
    <View style={[styles.place, styleSticker]}>
      <PressableScale
        aria-label="Nhắn tin với bộ phận hỗ trợ"
        onPress={openChat}
        style={styles.disc}
      >
        <Image
          source={require('@assets/imgs/course/img_customer_service.webp')}
          style={styles.picture}
        />
      </PressableScale>
    </View>
  );
}

const size = {width: 56, height: 56, borderRadius: 28};

const styles = StyleSheet.create({
  place: {...size, position: 'absolute', right: 16, bottom: 70},
  disc: {...size, ...Colors.shadow_3, backgroundColor: Colors.white500},
  picture: size,
});
