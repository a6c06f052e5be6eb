import {useWindowDimensions} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {Image} from '@/components/images/Image';
import {openBanner} from '@/components/images/ImageViewerModal/openBanner';
import {useImageRatio} from '@/components/images/useImageRatio';

type ExpertBannerProps = {
  image: string;
  /** The page that it leads to. */
  ldpUrl?: string;
};

/** Offers a course above the questions to the experts. It takes no room until its size is known. */
export function ExpertBanner({image, ldpUrl}: ExpertBannerProps) {
  const {width} = useWindowDimensions();
  const ratio = useImageRatio(image);
  return (
    <Touchable aria-label="Tìm hiểu khoá học" onPress={() => openBanner({popupUrl: ldpUrl})}>
      <Image
        source={image}
        contentFit="contain"
        style={{width, height: ratio ? width / ratio : 0}}
      />
    </Touchable>
  );
}
