import {useEffect, useState} from 'react';
import {Keyboard, StyleSheet, Text, View} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Picture} from '@/components/images/Picture';
import {openAnyPage} from '@/navigation/routing/open';
import {type LinkPreviewRecord, readLinkPreview} from '@/platform/linkPreview';
import {Colors, Typography} from '@/theme';
import {isLink} from '@/utils/validators';

const TIMEOUT = 5000;

type PostAddProductLinkProps = {link: string; onSelectLink: (page: LinkPreviewRecord) => void};

/** The page behind a typed address, as a card that can be attached. */
export function PostAddProductLink({link, onSelectLink}: PostAddProductLinkProps) {
  const [answer, setAnswer] = useState<{link: string; page?: LinkPreviewRecord}>();
  useEffect(() => {
    let isWanted = true;
    readLinkPreview(link, {timeout: TIMEOUT})
      .catch(() => undefined)
      .then(page => isWanted && setAnswer({link, page}));
    return () => {
      isWanted = false;
    };
  }, [link]);

  const open = usePressDebounce(() => {
    Keyboard.dismiss();
    openAnyPage(link, link);
  });

  if (answer?.link !== link) return <ProgressBar style={styles.loading} />;
  const {page} = answer;
  if (!page?.title) {
    return <EmptyList type="product" label="Không thể hiển thị thông tin sản phẩm từ đường dẫn!" />;
  }
  const image = page.images.find(isLink);
  return (
    <View style={styles.card}>
      <Touchable role="link" onPress={() => open()} style={styles.page}>
        {image ? (
          <Picture source={{uri: image}} contentFit="contain" style={styles.picture} />
        ) : null}
        <Text numberOfLines={2} style={styles.host}>
          {new URL(page.url).hostname.toUpperCase()}
        </Text>
        <Text numberOfLines={2} style={styles.title}>
          {page.title}
        </Text>
      </Touchable>
      <ActionButton
        title="Chọn sản phẩm từ đường dẫn"
        onPress={() => onSelectLink(page)}
        textStyle={Typography['14b']}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  loading: {height: 'auto', aspectRatio: 2},
  card: {
    margin: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Colors.white500,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)',
  },
  page: {gap: 4},
  picture: {width: '100%', aspectRatio: 2, marginBottom: 8},
  host: {...Typography['12r'], color: Colors.ink400},
  title: {...Typography['16m'], color: Colors.ink900},
  button: {marginTop: 12},
});
