/*
 * Shows an ad as a small picture that floats over the screen and can be dragged, tapped or closed.
 * `useEdgeDrag` supplies the gesture, the animated position and a way to ask whether the last
 * touch was a drag. A tap that was none logs a click and opens the target of the ad, either
 * outside the app or through the routing for ads. Closing is left to the parent.
 */
import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {GestureDetector} from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import {setSourceEvent, useAnalytics} from '@/analytics';
import {Button} from '@/components/elements';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Image} from '@/components/images/Image';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {isChatLink} from '@/navigation/addresses';
import {directAds} from '@/navigation/routing';
import {openOutside} from '@/navigation/routing/open';
import type {BubbleAdRecord} from '@/store/feed/bubble';
import {Colors, theme} from '@/theme';
import {scale} from '@/utils/scaling';
import {useEdgeDrag} from './useEdgeDrag';

/**
 * Names the place of the ad both in the logged events and in the source passed to the next screen.
 */
const BOX_NAME = 'bubble_floating_feed';
/**
 * Used for the style and for the drag, which have to agree on the size of what is moved.
 */
const SIZE = {width: scale(100), height: scale(75)};

/**
 * A chat link leaves the app and returns early, so no source is set for it. For other targets the
 * source traits go along to the next screen; the null comes after the spread, so it replaces any
 * category that they carry.
 */
function open({id, type, name, endPointType, endPointId, endPointUrl}: BubbleAdRecord) {
  if (endPointUrl && isChatLink(endPointUrl)) return openOutside(endPointUrl);
  const analyticsTraits = setSourceEvent({box_name: BOX_NAME, ad_id: id, ad_type: type});
  directAds({
    type: endPointType,
    targetId: endPointId,
    adName: name,
    url: endPointUrl,
    passProps: {analyticsTraits: {...analyticsTraits, source_product_cate_id: null}},
  });
}

type FloatingAdProps = {ad: BubbleAdRecord; onClose: () => void};

/** The picture that can be dragged out of the way, tapped or closed. */
export function FloatingAd({ad, onClose}: FloatingAdProps) {
  const {ads} = useAnalytics();
  const {drag, place, wasDragged} = useEdgeDrag(SIZE);

  // The type and id of the ad are sent as text, and the fields that don't apply here as null.
  const log = (event: string) =>
    ads(event, {
      position: null,
      tab_name: null,
      box_name: BOX_NAME,
      ad_type: String(ad.endPointType),
      ad_id: String(ad.id),
    });
  // biome-ignore lint/correctness/useExhaustiveDependencies: seen once for each ad
  useEffect(() => log(FIREBASE_LOG_EVENT.vmlAdImpression), [ad]);

  // The log is inside the debounce, so a quick double tap counts as one click and opens one
  // screen.
  const press = usePressDebounce(() => {
    log(FIREBASE_LOG_EVENT.vmlAdClick);
    open(ad);
  });

  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[styles.ad, place]}>
        <Touchable
          aria-label={ad.name || 'Quảng cáo'}
          onPress={() => {
            // Lifting the finger after a drag can also count as a press on the picture. Without
            // this check, moving the ad away would open it.
            if (!wasDragged()) press();
          }}
          style={styles.picture}
        >
          <Image source={ad.image} contentFit="fill" draggable={false} style={styles.image} />
        </Touchable>
        <Button
          icon="ic-close"
          iconSize={16}
          iconColor={Colors.white500}
          hitSlop={REACH}
          onPress={onClose}
          style={styles.close}
        />
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * Widens the close button from 16 to 36 in both directions, as the icon alone is hard to hit.
 */
const REACH = {top: 10, right: 10, bottom: 10, left: 10};
/**
 * The picture and its background share this radius, as the background doesn't clip what it holds.
 * It must stand above the styles, which are built as soon as the module loads.
 */
const RADIUS = scale(12);

/**
 * Starts in the top left corner, from where `place` moves it. The negative offsets let the close
 * button stick out over the corner of the picture.
 */
const styles = StyleSheet.create({
  ad: {position: 'absolute', top: 0, left: 0, ...SIZE},
  picture: {flex: 1, borderRadius: RADIUS, backgroundColor: Colors.white500, ...Colors.shadow_3},
  image: {flex: 1, borderRadius: RADIUS},
  close: {
    position: 'absolute',
    top: -scale(6),
    right: -scale(4),
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: theme.PRIMARY_TEXT_COLOR,
  },
});
