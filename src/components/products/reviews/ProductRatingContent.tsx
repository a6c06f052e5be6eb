import {useRef} from 'react';
import {ScrollView, StyleSheet, TextInput, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {Image} from '@/components/images/Image';
import {pickPhoto} from '@/navigation/pickPhoto';
import type {PickedPhoto} from '@/platform/photoPicker';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {useRevealOnFocus} from './ProductRatingContext';

export type ReviewPhoto = PickedPhoto & {id: string};

type ProductRatingContentProps = {
  text: string;
  images: readonly ReviewPhoto[];
  disabled?: boolean;
  onChangeText: (text: string) => void;
  onSelectImage: (image: ReviewPhoto) => void;
  /** Takes the place of the image in the list. */
  onRemoveImage: (index: number) => void;
};

const MOST_PHOTOS = 8;

/** The words and photos of a review. */
export function ProductRatingContent({
  text,
  images,
  disabled = false,
  onChangeText,
  onSelectImage,
  onRemoveImage,
}: ProductRatingContentProps) {
  const field = useRef<TextInput>(null);
  const reveal = useRevealOnFocus(field);
  const pick = async () => {
    const photo = await pickPhoto();
    if (photo) onSelectImage({...photo, id: String(Date.now())});
  };
  return (
    <View style={styles.box}>
      <TextInput
        ref={field}
        multiline
        onFocus={reveal}
        value={text}
        onChangeText={onChangeText}
        readOnly={disabled}
        placeholder="Viết đánh giá của bạn..."
        placeholderTextColor={Colors.ink400}
        aria-label="Đánh giá của bạn"
        style={styles.field}
      />
      <ScrollView
        horizontal
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.photos}
      >
        {images.map(({id, uri}, index) => (
          <View key={id} style={styles.photo}>
            <Image source={{uri}} style={StyleSheet.absoluteFill} />
            {!disabled && (
              <Button
                icon="ic-close"
                iconSize={10}
                iconColor={Colors.white500}
                aria-label={`Bỏ ảnh ${index + 1}`}
                onPress={() => onRemoveImage(index)}
                style={styles.remove}
              />
            )}
          </View>
        ))}
        {!disabled && images.length < MOST_PHOTOS && (
          <Button
            icon="ic-bunus"
            aria-label="Thêm ảnh"
            iconColor={Colors.ink400}
            onPress={pick}
            style={styles.add}
          />
        )}
      </ScrollView>
    </View>
  );
}

const tile = {width: scale(50), height: scale(50), borderRadius: 8};

const styles = StyleSheet.create({
  box: {borderWidth: 1, borderColor: Colors.ink100, borderRadius: 8, overflow: 'hidden'},
  field: {
    ...Typography['14r'],
    height: 99,
    padding: 12,
    color: Colors.ink900,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  photos: {gap: 8, padding: 8},
  photo: {...tile, overflow: 'hidden', backgroundColor: Colors.ink50},
  remove: {
    position: 'absolute',
    top: 2,
    right: 2,
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: '#00000080',
  },
  add: {...tile, borderWidth: 1, borderStyle: 'dashed', borderColor: Colors.ink300},
});
