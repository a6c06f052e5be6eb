/*
 * Shows the head of the review board from one query. While it loads there is only a progress bar;
 * afterwards come the podium, the link to the ranking, the title and the description. If the query
 * ends without data these are left out, but the button for writing a review stays. Each press goes
 * through a debounced handler that opens a web page or, after the login check, the editor.
 */
import {Image} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import {listOf} from '@/api/records';
import {useReviewHeader} from '@/api/reviews/board';
import {Button} from '@/components/elements/Button';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Avatar} from '@/components/images';
import {CONTENT_TYPES} from '@/config/constants/content';
import {URL_WEBVIEW} from '@/config/constants/web';
import {requireLogin} from '@/navigation';
import {openBare, openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

const crown = require('@assets/imgs/review/crown.webp');

/** The best reviewers, what the board is for, and the way to write a review. */
export function BoardHeader() {
  const {data: header, isLoading} = useReviewHeader();
  const openRanking = usePressDebounce(() =>
    openTitled(Screens.WebViewScreen, 'Ranking', {uri: URL_WEBVIEW.reviewRanking}),
  );
  // The description can be pressed even when the service sent no address for more details; the tap
  // then does nothing.
  const openDetails = usePressDebounce(() => {
    if (header?.showMore) openTitled(Screens.WebViewScreen, 'Chi Tiết', {uri: header.showMore});
  });
  // The editor is opened inside the callback of requireLogin, so the login check comes first. The
  // content type tells the editor that a review is to be written.
  const write = usePressDebounce(() =>
    requireLogin(() => openBare(Screens.Post, {contentType: CONTENT_TYPES.review})),
  );
  // This return has to stay below the hooks, which must run in the same order on each render. The
  // bar borrows the header style, so it already takes up the minimum height of 316.
  if (isLoading) return <ProgressBar style={styles.header} />;

  // The ranks come best first but are drawn as second, first, third, so that the winner stands in
  // the middle. With only two ranks, third is undefined and the right circle stays empty; a null
  // rank or user does the same to its own place.
  const [first, second, third] = listOf(header?.ranks).map(rank => rank?.user?.avatar);
  return (
    <View style={styles.header}>
      {header && (
        <>
          <View style={styles.podium}>
            <View style={styles.lowered}>
              <Reviewer avatar={second} size={56} />
            </View>
            <View>
              <Reviewer avatar={first} size={64} />
              <Image source={crown} style={styles.crown} />
            </View>
            <View style={styles.lowered}>
              <Reviewer avatar={third} size={56} />
            </View>
          </View>
          <Touchable role="link" onPress={() => openRanking()} style={styles.ranking}>
            <Text style={[Typography['16b'], styles.accent]}>Top Reviewer</Text>
          </Touchable>
          <Text style={styles.title}>{header.title}</Text>
          <Touchable role="link" onPress={() => openDetails()}>
            <Text style={styles.description}>
              {header.desc} <Text style={styles.accent}>Xem chi tiết</Text>
            </Text>
          </Touchable>
        </>
      )}
      <Button
        icon="ic-edit"
        iconSize={16}
        iconColor={Colors.white500}
        label="Viết Review"
        labelStyle={styles.writeLabel}
        onPress={() => write()}
        style={styles.write}
      />
    </View>
  );
}

/** A place that nobody holds is an empty circle. */
const Reviewer = ({avatar, size}: {avatar?: string | null; size: number}) => (
  <View style={styles.circle}>
    <View style={{width: size, height: size}}>
      {avatar ? <Avatar owner={avatar} source={{uri: avatar}} size={size} /> : null}
    </View>
  </View>
);

/**
 * The winner's circle is 64 + 2 * 2 = 68 high and the others are 60, starting 24 lower. The crown
 * rises 36 above its circle, which the 40 of padding over the podium leaves room for. stickyLook
 * works with fixed scroll offsets, so a change of height here has to be matched there.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: 316,
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingBottom: 16,
    backgroundColor: Colors.primaryB50,
  },
  podium: {flexDirection: 'row', alignItems: 'flex-start', gap: 16, paddingTop: 40},
  lowered: {marginTop: 24},
  circle: {padding: 2, borderRadius: 40, backgroundColor: Colors.white500},
  crown: {position: 'absolute', top: -36, left: -26, width: 82, height: 63},
  ranking: {minHeight: 40, justifyContent: 'center', paddingHorizontal: 16},
  accent: {color: Colors.primaryA500},
  title: {...Typography['16b'], color: Colors.ink900, textAlign: 'center'},
  description: {...Typography['14r'], color: Colors.ink900, textAlign: 'center', marginTop: 4},
  write: {
    height: 44,
    marginTop: 16,
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: Colors.primaryA500,
  },
  writeLabel: {...Typography['14b'], color: Colors.white500},
});
