/*
 * Shows the products of a video in two columns, in a panel that rises from the bottom of the
 * screen. The area outside, the button and the back key share `close`, which hands `onPressClose`
 * to `closeModal`; a chosen product closes the panel without it. That difference keeps the
 * opener's callback out of the way when the user moves on to a product.
 */
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {listOf} from '@/api/records';
import {Button} from '@/components/elements/Button';
import {Touchable} from '@/components/elements/Touchable';
import {useBackKey} from '@/components/hooks/useBackKey';
import {TrackProductList} from '@/components/lists/tracked';
import {closeModal} from '@/components/modals/closeModal';
import {LARGE_CARD} from '@/components/products/cardSizes';
import {VerticalProductItem} from '@/components/products/VerticalProductItem';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography, theme} from '@/theme';

/**
 * Given to the list and to its cards, so that both report under the same name.
 */
const LIST_NAME = 'Sản phẩm đính kèm video';
const TRAITS = {ad_type: null, product_cate_id: null, ad_id: null, tab_name: null, box_name: null};

/** The products of a video, in a panel over it. The video stays paused under a chosen product. */
export function ModalVideoProducts({
  componentId,
  products,
  onPressClose,
  analyticsTraits,
}: ScreenProps<typeof Screens.VideoProductsModal>) {
  // Read through a hook and not once at loading, so the panel keeps its share of the height when
  // the window turns or changes size.
  const window = useWindowDimensions();
  // The inset is padding inside the height of the panel. In a window 800 high the panel has 640;
  // an inset of 34 and the header of 40 leave 566 for the grid.
  const {bottom} = useSafeAreaInsets();
  const close = () => closeModal(componentId, onPressClose);
  useBackKey(close);

  return (
    <View style={styles.screen}>
      <Touchable
        aria-label="Đóng sản phẩm"
        activeOpacity={1}
        onPress={close}
        style={styles.outside}
      />
      <View style={[styles.panel, {height: window.height * 0.8, paddingBottom: bottom}]}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            Sản phẩm đính kèm
          </Text>
          <Button icon="ic-close" iconSize={16} onPress={close} style={styles.close} />
        </View>
        <TrackProductList
          listName={LIST_NAME}
          traits={TRAITS}
          data={listOf(products)}
          numColumns={2}
          bounces={false}
          keyExtractor={({id}, index) => `${id}-${index}`}
          contentContainerStyle={styles.grid}
          renderItem={({item, index}) => (
            <View style={styles.cell}>
              <VerticalProductItem
                listName={LIST_NAME}
                product={item}
                index={index}
                size={LARGE_CARD}
                analyticsTraits={analyticsTraits}
                onPress={() => closeModal(componentId)}
              />
            </View>
          )}
        />
      </View>
    </View>
  );
}

/**
 * `outside` takes what the panel leaves, 160 of 800, and is the area that closes on a press. The
 * button is placed absolutely, so the heading stays centred over the full width. Hiding the
 * overflow cuts the content to the round corners.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT},
  outside: {flex: 1},
  panel: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: Colors.white500,
  },
  header: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.ink100,
  },
  title: {...Typography['16b'], color: Colors.ink900},
  close: {position: 'absolute', right: 0, width: 48, height: 40},
  grid: {padding: 4},
  cell: {flex: 1, alignItems: 'center'},
});
