/*
 * Shows overlays inside the gallery page instead of above the app. Some are drawn open at once, in
 * a short frame or in a box as tall as the window. The others wait for a button: the loading
 * indicator and the banner are opened through refs, and the sheet is mounted and removed by a
 * state flag.
 */
import {type ReactNode, useRef, useState} from 'react';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {ActionButton} from '@/components/elements';
import {
  LoadingIndicator,
  type LoadingIndicatorHandle,
} from '@/components/elements/LoadingIndicator';
import {ImageViewerModal, type ImageViewerModalHandle} from '@/components/images/ImageViewerModal';
import {CloseOnDragModal} from '@/components/modals/CloseOnDragModal';
import {BusyBox} from '@/screens/Overlays/BusyBox';
import {ImageViewModal} from '@/screens/Overlays/ImageViewModal';
import {Toast} from '@/screens/Overlays/Toast';
import {Colors, Typography} from '@/theme';
import {samplePictures} from '../samplePictures';
import type {Section} from '../section';

const {avatar, wide, tall} = samplePictures;

/** Some overlays measure the window. */
function FullScreen({children}: {children: ReactNode}) {
  // Read through the hook, so the box follows the window when it turns or is resized.
  const {height} = useWindowDimensions();
  return <View style={[styles.fullScreen, {height}]}>{children}</View>;
}

function Loading() {
  // The indicator has no visibility prop here; it is shown and dismissed through its handle. The
  // optional call in the timer matters: if the sample is unmounted within the two seconds, the ref
  // is null and nothing is called.
  const indicator = useRef<LoadingIndicatorHandle>(null);
  return (
    <View style={styles.frame}>
      <ActionButton
        title="TẢI TRONG HAI GIÂY"
        onPress={() => {
          indicator.current?.show();
          setTimeout(() => indicator.current?.dismiss(), 2000);
        }}
      />
      <LoadingIndicator ref={indicator} />
    </View>
  );
}

function PopUpBanner() {
  // The modal stays mounted beside the button, because the ref needs a mounted modal for show() to
  // reach.
  const banner = useRef<ImageViewerModalHandle>(null);
  return (
    <>
      <ActionButton title="MỞ ẢNH QUẢNG CÁO" onPress={() => banner.current?.show()} />
      <ImageViewerModal ref={banner} data={{popupBanner: wide}} dimensions={{aspectRatio: 1.2}} />
    </>
  );
}

/**
 * The sheet exists only while the flag is true. CloseOnDragModal gets the setter as dismissModal,
 * so its closing unmounts it and the button can open a new one. The choices are plain text and do
 * not react to a press.
 */
function Sheet() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <FullScreen>
      <ActionButton title="MỞ BẢNG CHỌN" onPress={() => setIsOpen(true)} />
      {isOpen && (
        <CloseOnDragModal dismissModal={() => setIsOpen(false)}>
          <View style={styles.sheet}>
            {['Lưu bài viết', 'Báo cáo bài viết', 'Ẩn bài viết'].map(choice => (
              <Text key={choice} style={styles.choice}>
                {choice}
              </Text>
            ))}
          </View>
        </CloseOnDragModal>
      )}
    </FullScreen>
  );
}

export const Overlays: Section = {
  BusyBox: () => (
    <View style={styles.frame}>
      <BusyBox componentId="gallery" />
    </View>
  ),
  // The long message shows how the toast copes with text that may not fit on one line.
  Toast: () => (
    <View style={styles.frame}>
      <Toast
        componentId="gallery"
        position="top"
        positionValue={40}
        message="Đã xảy ra lỗi khi gửi mã xác thực. Vui lòng thử lại sau!"
      />
    </View>
  ),
  LoadingIndicator: Loading,
  ImageViewerModal: PopUpBanner,
  // Three pictures of different shapes, with a start index of 1 rather than the first position.
  // The next sample passes urlGif alone, without a list or an index.
  ImageViewModal: () => (
    <FullScreen>
      <ImageViewModal
        componentId="gallery"
        index={1}
        images={[{url: wide}, {url: tall}, {url: avatar}]}
      />
    </FullScreen>
  ),
  'ImageViewModal, animated picture': () => (
    <FullScreen>
      <ImageViewModal componentId="gallery" urlGif={wide} />
    </FullScreen>
  ),
  CloseOnDragModal: Sheet,
};

const styles = StyleSheet.create({
  frame: {height: 160, backgroundColor: Colors.black50},
  fullScreen: {marginHorizontal: -16, backgroundColor: Colors.black50},
  sheet: {
    padding: 16,
    backgroundColor: Colors.white500,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
  },
  choice: {...Typography['16r'], color: Colors.ink900, paddingVertical: 12},
});
