// Pictures that several screens share.
import type {ImageSourcePropType} from 'react-native';

const files = {
  upgradePremium: require('@assets/imgs/upgradePremium.jpg'),
  logo: require('@assets/imgs/logo.png'),
  logo2: require('@assets/imgs/logo2.png'),
  book: require('@assets/imgs/book.png'),
  vml_ic: require('@assets/imgs/vml_ic.png'),
  heart: require('@assets/imgs/heart.png'),
  cmt: require('@assets/imgs/cmt.png'),
  link: require('@assets/imgs/link.png'),
  share: require('@assets/imgs/share.png'),
  ninemoonbg: require('@assets/imgs/ninemoonbg.png'),
};

/**
 * The keys come from `files`, so a picture added there is known here too and a misspelt name fails
 * to compile. The values get the type that an image's `source` takes.
 */
export const Images: Record<keyof typeof files, ImageSourcePropType> = files;
