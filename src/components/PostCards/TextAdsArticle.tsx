import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import type {AdRecord} from '@/api/feed/records';
import type {PostRecord} from '@/api/posts';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {settings} from '@/platform/settings';
import {Colors, Typography} from '@/theme';
import type {CardTraits} from './types';
import {useOpenSponsor} from './useOpenSponsor';

type TextAdsArticleProps = {
  data: AdRecord;
  post?: PostRecord;
  /** Where the card stands in its list. */
  analyticsTraits?: CardTraits;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
};

/** What a sponsored article offers, and the way there. */
export const TextAdsArticle = memo(function TextAdsArticle({
  data,
  post,
  analyticsTraits,
  style,
  titleStyle,
  contentStyle,
  buttonTextStyle,
}: TextAdsArticleProps) {
  const press = usePressDebounce(useOpenSponsor({ad: data, post, analyticsTraits}));
  return (
    <Touchable role="link" onPress={() => press()} style={[styles.row, style]}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.site, titleStyle]}>
          {settings.webDomain}
        </Text>
        <Text numberOfLines={2} style={[styles.content, contentStyle]}>
          {data.content}
        </Text>
      </View>
      {data.action ? (
        <View style={styles.button}>
          <Text numberOfLines={1} style={[styles.action, buttonTextStyle]}>
            {data.action}
          </Text>
        </View>
      ) : null}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Colors.backgroundDark,
  },
  texts: {flex: 1, minWidth: 0, marginRight: 12},
  site: {...Typography['12r'], color: Colors.ink400},
  content: {...Typography['14m'], color: Colors.ink900},
  button: {
    maxWidth: '45%',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: Colors.ink100,
  },
  action: {...Typography['14m'], color: Colors.ink900},
});
