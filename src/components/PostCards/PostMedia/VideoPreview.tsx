import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {CardImage, VideoIndicator} from '@/components/PostCards';

type VideoPreviewProps = {
  /** Without one there is a drawing. */
  picture?: string;
  width: number;
  height: number;
  /** The picture may be a file of this device. */
  fallback: boolean;
  onPress: () => void;
};

/** Stands for a video that plays elsewhere. */
export function VideoPreview({picture, width, height, fallback, onPress}: VideoPreviewProps) {
  const press = usePressDebounce(onPress);
  return (
    <Touchable aria-label="Xem video" activeOpacity={1} onPress={() => press()}>
      <CardImage
        source={picture ? {uri: picture} : null}
        width={width}
        height={height}
        fallback={fallback}
      />
      <VideoIndicator />
    </Touchable>
  );
}
