import {useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {ProgressBar} from '@/components/elements';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Image} from '@/components/images/Image';
import {openAnyPage} from '@/navigation/routing/open';
import {readLinkPreview} from '@/platform/linkPreview';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {isLink} from '@/utils/validators';

const TIMEOUT = 6000;

type ProductLinkProps = {
  link: string;
  widthItem: number;
  /** Runs before the page opens. */
  onPressItem: (link: string) => void;
  style?: StyleProp<ViewStyle>;
};

type Preview = {title: string; site: string; image: string};

/** A page that does not say what it is about gives none. */
async function describe(link: string): Promise<Preview | undefined> {
  const {title, url, images} = await readLinkPreview(link, {timeout: TIMEOUT});
  const site = new URL(url).hostname;
  const image = images.find(isLink);
  return title && site && image ? {title, site, image} : undefined;
}

/** A web page as a card; nothing when the page can't be described. */
export function ProductLink({link, widthItem, onPressItem, style}: ProductLinkProps) {
  const [preview, setPreview] = useState<Preview | 'loading' | undefined>('loading');
  useEffect(() => {
    let isShown = true;
    const show = (described?: Preview) => {
      if (isShown) setPreview(described);
    };
    describe(link).then(show, () => show());
    return () => {
      isShown = false;
    };
  }, [link]);

  const press = usePressDebounce(() => {
    onPressItem(link);
    openAnyPage(link, link);
  });
  if (preview === 'loading') {
    return <ProgressBar style={[style, {width: widthItem, height: scale(108)}]} />;
  }
  if (!preview) return null;
  return (
    <Touchable role="link" onPress={() => press()} style={[styles.card, {width: widthItem}, style]}>
      <Image source={{uri: preview.image}} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.site}>
          {preview.site}
        </Text>
        <Text numberOfLines={3} style={styles.title}>
          {preview.title}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    padding: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.ink100,
    borderRadius: 6,
    backgroundColor: Colors.white500,
    boxShadow: '0 1px 3px rgba(23, 43, 77, 0.15)',
  },
  picture: {
    width: scale(77),
    height: scale(77),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.ink100,
    borderRadius: 4,
  },
  texts: {flex: 1, minWidth: 0, marginLeft: 12},
  site: {...Typography['12r'], color: Colors.ink400, textTransform: 'uppercase'},
  title: {...Typography['14b'], color: Colors.ink900},
});
