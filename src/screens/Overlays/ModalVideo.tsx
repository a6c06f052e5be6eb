/*
 * Plays one video in a centred square over a see-through backdrop. A press on the backdrop or on
 * the close button hands componentId to closeModal, and the player gets the same id as the stack
 * for its fullscreen.
 */
import {StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {closeModal} from '@/components/modals/closeModal';
import {ContextVideo} from '@/components/video/ContextVideo';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {theme} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {CloseButton} from './CloseButton';

/** One video over the screen. */
export function ModalVideo({componentId, videoUrl}: ScreenProps<typeof Screens.ModalVideo>) {
  const close = () => closeModal(componentId);
  return (
    <View style={styles.screen}>
      <Touchable
        aria-label="Đóng"
        activeOpacity={1}
        onPress={() => close()}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.frame}>
        <ContextVideo
          videoUrl={videoUrl}
          useAndroidFullscreenModal
          fullscreenStackId={componentId}
          shouldAlertVideoError={false}
          style={styles.video}
        />
      </View>
      <CloseButton iconSize={20} onPress={close} />
    </View>
  );
}

/**
 * Worked out once, when the module loads. A width of 390 gives 358, which leaves 16 on either
 * side.
 */
const side = Dimens.width - 32;

/**
 * The frame needs overflow hidden, or the video's square corners would stick out of the rounded
 * ones.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT,
  },
  frame: {width: side, height: side, borderRadius: 10, overflow: 'hidden'},
  video: {width: side, height: side},
});
