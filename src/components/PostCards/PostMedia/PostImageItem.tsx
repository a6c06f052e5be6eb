import {memo, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {PostImage} from '@/api/posts';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {CardImage} from '@/components/PostCards';
import {directMentionAndTag} from '@/navigation/routing';
import {PostTag} from './PostTag';

type PostImageItemProps = {
  index: number;
  /** How many pictures there are, for the name of this one. */
  count?: number;
  item: PostImage;
  width: number;
  height: number;
  onPress?: (index: number) => void;
  /** The picture may be a file of this device. */
  fallback?: boolean;
  nativeID?: string;
  /** Drawn over the picture, below the tags. */
  children?: ReactNode;
};

/** A picture of a post with the products, people and topics tagged on it. */
export const PostImageItem = memo(function PostImageItem({
  index,
  count = 1,
  item,
  width,
  height,
  onPress,
  fallback,
  nativeID,
  children,
}: PostImageItemProps) {
  const press = usePressDebounce(onPress);
  const uri = item.full_url ?? '';
  return (
    <View nativeID={nativeID} style={[styles.box, {width, height}]}>
      <CardImage source={{uri}} width={width} height={height} fallback={fallback} />
      {children}
      <Touchable
        aria-label={count > 1 ? `Xem ảnh ${index + 1} trên ${count}` : 'Xem ảnh'}
        activeOpacity={1}
        onPress={() => press(index)}
        style={StyleSheet.absoluteFill}
      />
      {item.tags?.length ? (
        <View style={styles.tags}>
          {item.tags.map(({id, objId, name, type, positionX, positionY}) => (
            <PostTag
              key={id}
              tag={{
                id,
                objId: objId ?? 0,
                name: name ?? '',
                type: type ?? 0,
                offset: {x: positionX ?? 50, y: positionY ?? 50},
              }}
              onPressTag={tag => directMentionAndTag(tag.type, tag.objId)}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  box: {overflow: 'hidden'},
  tags: {...StyleSheet.absoluteFill, alignItems: 'flex-start', pointerEvents: 'box-none'},
});
