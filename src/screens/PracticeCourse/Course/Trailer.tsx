import {LinearGradient} from 'expo-linear-gradient';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {TapArea} from '@/components/elements/TapArea';
import {VideoPlayerAds} from '@/components/VideoPlayerAds';
import {Colors} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';

type TrailerProps = {
  uri?: string | null;
  isLoading: boolean;
  componentId: string;
  onBack: () => void;
};

/** The top of the sales page. Without a film, only the way back is left of it. */
export function Trailer({uri, isLoading, componentId, onBack}: TrailerProps) {
  const {top} = useSafeAreaInsets();
  const [brokenUri, setBrokenUri] = useState<string>();
  const back = (
    <TapArea aria-label="Quay lại" onPress={onBack} style={[styles.back, {marginTop: top + 4}]}>
      <View style={styles.disc}>
        <IconAssets.ic_back width={13} height={13} fill={Colors.white500} />
      </View>
    </TapArea>
  );
  if (isLoading) return <View style={styles.room}>{back}</View>;
  if (!uri || uri === brokenUri) return <View style={styles.bar}>{back}</View>;
  return (
    <View>
      <VideoPlayerAds data={uri} componentId={componentId} onError={() => setBrokenUri(uri)} />
      <View style={styles.over}>
        <LinearGradient colors={['#00000066', '#00000000']} style={styles.scrim} />
        {back}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: {width: '100%', aspectRatio: 1},
  bar: {backgroundColor: Colors.white500},
  over: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10001, pointerEvents: 'box-none'},
  scrim: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  back: {width: 56, height: 56, alignItems: 'center', justifyContent: 'center'},
  disc: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#00000066',
  },
});
