import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {setSourceEvent, useAnalytics} from '@/analytics';
import {logUserInfo} from '@/analytics/events';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Touchable} from '@/components/Touchable';
import {settings} from '@/config/settings';
import {isChatLink} from '@/navigation/addresses';
import {directAds} from '@/navigation/routing';
import {open} from '@/platform/opener';
import {Colors, Typography} from '@/theme';
import type {AdRecord, CardTraits, SponsoredPost} from './types';

type TextAdsArticleProps = {
  data: AdRecord;
  post?: SponsoredPost;
  /** Where the card stands in its list. */
  analyticsTraits?: CardTraits;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
};

const logLandingPage = ({id, ads, title, topics, user, source}: SponsoredPost) =>
  logUserInfo('landing_page_open', {
    post_id: String(id),
    ad_id: String(ads?.id),
    url: String(ads?.url),
    content_title: String(title),
    content_topic: String(topics?.[0]?.name),
    author_name: String(user?.name),
    source_box_name: String(source),
  }).catch(() => {});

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
  const analytics = useAnalytics();
  const press = usePressDebounce(() => {
    analytics.ads('vml_ad_click', analyticsTraits);
    if (post) logLandingPage(post);
    const address = post?.ads?.url ?? '';
    if (isChatLink(address)) {
      open(address).catch(() => {});
      return;
    }
    directAds({
      type: data.targetType ?? 0,
      targetId: data.targetId,
      adName: data.content,
      url: data.url,
      passProps: {analyticsTraits: setSourceEvent(analyticsTraits)},
    });
  });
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
