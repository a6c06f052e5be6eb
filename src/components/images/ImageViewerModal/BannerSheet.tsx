import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetModal,
  BottomSheetModalProvider,
} from '@gorhom/bottom-sheet';
import {useCallback, useEffect, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {interpolate, useAnimatedStyle, useSharedValue} from 'react-native-reanimated';
import {Touchable} from '@/components/elements/Touchable';
import {useBackKey} from '@/components/hooks/useBackKey';
import {Image} from '@/components/images/Image';
import {UNSPOKEN} from '@/components/modals/unspoken';
import {Constants} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {type Banner, openBanner} from './openBanner';

export type BannerSheetProps = {
  data?: Banner | null;
  /** Width divided by height of the picture. */
  dimensions?: {aspectRatio?: number};
  /** Called after the banner's page has been opened. */
  onPressBanner?: () => void;
  /** Neither a drag nor a press beside the picture closes the sheet. */
  disableClose?: boolean;
  /** Darkness behind the banner. */
  opacity?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** The course that the banner advertises. */
  courseData?: {courseId?: number};
};

const width = Dimens.width - 40;
const FULL_HEIGHT = ['100%'];

/** A picture in a full-height sheet, which opens as soon as it is drawn. */
export function BannerSheet({
  data,
  dimensions,
  onPressBanner,
  disableClose = false,
  opacity = 0.9,
  contentContainerStyle,
  courseData,
}: BannerSheetProps) {
  const sheet = useRef<BottomSheetModal>(null);
  useEffect(() => sheet.current?.present(), []);
  const [isOpen, setIsOpen] = useState(true);
  useBackKey(disableClose || !isOpen ? undefined : () => sheet.current?.close());

  // The content darkens the screen itself, except on iOS, where the backdrop does.
  const backdrop = useCallback(
    (props: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...props}
        {...UNSPOKEN}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        opacity={Constants.isIOS ? opacity : 0}
        pressBehavior="none"
      />
    ),
    [opacity],
  );
  const sheetTop = useSharedValue(Dimens.height);
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(sheetTop.value, [0, Dimens.height / 2], [1, 0], 'clamp'),
  }));
  const darkness = Constants.isIOS ? 'transparent' : `rgba(0, 0, 0, ${opacity})`;

  return (
    <BottomSheetModalProvider>
      <BottomSheetModal
        ref={sheet}
        index={0}
        snapPoints={FULL_HEIGHT}
        enableDynamicSizing={false}
        onDismiss={() => setIsOpen(false)}
        enablePanDownToClose={!disableClose}
        enableContentPanningGesture={!disableClose}
        {...UNSPOKEN}
        handleComponent={null}
        backgroundComponent={null}
        backdropComponent={backdrop}
        animatedPosition={sheetTop}
        containerStyle={styles.above}
      >
        <Animated.View style={[styles.fill, fading]}>
          <Touchable
            aria-label="Đóng"
            activeOpacity={1}
            disabled={disableClose}
            onPress={() => sheet.current?.close()}
            style={StyleSheet.absoluteFill}
          />
          <View style={[styles.content, {backgroundColor: darkness}, contentContainerStyle]}>
            <Touchable
              aria-label="Xem chi tiết"
              activeOpacity={0.9}
              onPress={() => openBanner(data, courseData?.courseId, onPressBanner)}
            >
              <Image
                source={{uri: data?.popupBanner}}
                contentFit="contain"
                style={[styles.banner, {height: width / (dimensions?.aspectRatio || 1)}]}
              />
            </Touchable>
          </View>
        </Animated.View>
      </BottomSheetModal>
    </BottomSheetModalProvider>
  );
}

const styles = StyleSheet.create({
  above: {zIndex: 9},
  fill: {flex: 1},
  content: {flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none'},
  banner: {width, borderRadius: 10},
});
