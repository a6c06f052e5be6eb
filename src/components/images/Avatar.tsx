import {Image, type ImageContentFit} from 'expo-image';
import {type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Touchable, type TouchableProps} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors} from '@/theme';
import {isLink} from '@/utils/validators';
import {Picture} from './Picture';
import {isBundled, linkOf, type PictureSource} from './sources';
import {useBrokenLink} from './useBrokenLink';

type AvatarProps = {
  source?: PictureSource | null;
  /** Whose picture it is, in a row that is reused: somebody else's takes its place. */
  owner?: string | number | null;
  size?: number;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** Further settings of the touchable, such as a long press and its delay. */
  longPressOption?: Partial<TouchableProps>;
  activeOpacity?: number;
  disabled?: boolean;
  /** Drawn over the picture. */
  indicator?: ReactNode;
  processing?: boolean;
  resizeMode?: ImageContentFit;
  children?: ReactNode;
  nativeID?: string;
  'aria-label'?: string;
};

/**
 * A round picture of a user. It keeps the first picture that it was given, unless its owner changes.
 */
export function Avatar({
  source,
  owner,
  size = 56,
  style,
  onPress,
  longPressOption,
  activeOpacity = 1,
  disabled,
  indicator,
  processing,
  resizeMode,
  children,
  ...identity
}: AvatarProps) {
  const [{source: held, owner: shown}, hold] = useState({source, owner});
  const isEmpty = !linkOf(held) && !isBundled(held);
  if (shown !== owner || (isEmpty && linkOf(source))) hold({source, owner});
  const press = usePressDebounce(onPress);

  const link = linkOf(held);
  const [isBroken, markBroken] = useBrokenLink(link);
  const hasPicture = isBundled(held) || (Boolean(link) && !isBroken);
  const isLoading = processing || (!isBundled(held) && Boolean(link) && !isLink(link));
  const circle = [styles.circle, {width: size, height: size, borderRadius: size / 2}];
  const canPress = Boolean(onPress || longPressOption?.onLongPress);
  const frame = [{width: size, height: size}, style];
  const content = (
    <>
      {isLoading ? (
        <Image
          source={require('@assets/imgs/image-loading.gif')}
          contentFit="scale-down"
          style={circle}
        />
      ) : (
        <View style={circle}>
          {hasPicture ? (
            <Picture
              key={link}
              source={held as PictureSource}
              contentFit={resizeMode}
              onError={markBroken}
              style={styles.picture}
            />
          ) : (
            <View style={styles.nobody}>
              <View style={styles.head} />
              <View style={styles.shoulders} />
            </View>
          )}
          {children}
        </View>
      )}
      {indicator}
    </>
  );
  if (!canPress) {
    // Only a picture that stands alone has a name; beside a person's name it is decoration.
    const isNamed = Boolean(identity['aria-label']);
    return (
      <View {...identity} accessible={isNamed} role={isNamed ? 'img' : undefined} style={frame}>
        {content}
      </View>
    );
  }
  return (
    <Touchable
      {...identity}
      activeOpacity={activeOpacity}
      disabled={disabled}
      onPress={() => press()}
      {...longPressOption}
      style={frame}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {backgroundColor: Colors.white500, overflow: 'hidden'},
  picture: {width: '100%', height: '100%'},
  nobody: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    paddingTop: '20%',
    backgroundColor: Colors.ink50,
  },
  head: {width: '36%', aspectRatio: 1, borderRadius: 999, backgroundColor: Colors.ink100},
  shoulders: {
    width: '72%',
    aspectRatio: 1,
    marginTop: '7%',
    borderRadius: 999,
    backgroundColor: Colors.ink100,
  },
});
