// Every element in every state, to look at while developing. Open `?gallery` for all of it and
// `?gallery=Buttons` for one section. A new section is a file in `sections` and a line here.
import {PortalProvider} from '@gorhom/portal';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {Colors, Typography} from '@/theme';
import type {Section} from './section';
import {Buttons} from './sections/Buttons.gallery';
import {CourseOffers} from './sections/CourseOffers.gallery';
import {Drawings} from './sections/Drawings.gallery';
import {QuestionAnswers, QuestionContexts} from './sections/Exercises.gallery';
import {FeedBanners, FloatingAd} from './sections/Feed.gallery';
import {FeedCourseBlocks, FeedCourseCard} from './sections/FeedCourse.gallery';
import {FeedCourseAd, FeedCourseDayBlocks, FeedCourseDays} from './sections/FeedCourseDays.gallery';
import {FeedReminders, FeedVideos} from './sections/FeedKit.gallery';
import {Fields} from './sections/Fields.gallery';
import {HtmlBlock} from './sections/Html.gallery';
import {Indicators} from './sections/Indicators.gallery';
import {Lists} from './sections/Lists.gallery';
import {Overlays} from './sections/Overlays.gallery';
import {Pictures} from './sections/Pictures.gallery';
import {WholePostCards} from './sections/PostCard.gallery';
import {PostAttachments, PostCards, PostPictures, PostTexts} from './sections/Posts.gallery';
import {Session} from './sections/Session.gallery';
import {ShopWidgets} from './sections/Shop.gallery';
import {SignIn} from './sections/SignIn.gallery';
import {SoundTracks} from './sections/Tracks.gallery';
import {ContextVideos, LockedVideo, VideoPlayers} from './sections/Videos.gallery';

/**
 * A key is at once the heading, the React key and the name asked for in the address, where
 * capitals count: `?gallery=buttons` finds nothing, `?gallery=Buttons` does. The sections appear
 * in the order written here. Html is the one key that differs from the name of its import.
 */
const sections: Record<string, Section> = {
  Buttons,
  Indicators,
  Fields,
  Lists,
  Html: HtmlBlock,
  Pictures,
  Overlays,
  CourseOffers,
  Drawings,
  ContextVideos,
  VideoPlayers,
  LockedVideo,
  SignIn,
  Session,
  WholePostCards,
  PostCards,
  PostPictures,
  PostTexts,
  PostAttachments,
  FeedBanners,
  FloatingAd,
  FeedReminders,
  FeedVideos,
  FeedCourseCard,
  FeedCourseBlocks,
  FeedCourseDays,
  FeedCourseDayBlocks,
  FeedCourseAd,
  SoundTracks,
  ShopWidgets,
  QuestionContexts,
  QuestionAnswers,
};

/**
 * Picks the sections by the address and mounts each sample as a component without props, under its
 * name, so a sample can use hooks and keep state of its own. The portal provider surrounds the
 * scroll view, so what a sample opens through a portal lies over the page and does not scroll
 * along with it.
 */
export function Gallery() {
  // Where there is no location the search is undefined and the answer null. A bare `?gallery`
  // gives an empty text. The filter below takes both as a wish for all sections.
  const asked = new URLSearchParams(globalThis.location?.search).get('gallery');
  // The title has to match as a whole. With an unknown name no entry is left and the page stays
  // blank.
  const shown = Object.entries(sections).filter(([title]) => !asked || title === asked);
  return (
    <GestureHandlerRootView style={styles.page}>
      <PortalProvider>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          {shown.map(([title, samples]) => (
            <View key={title}>
              <Text role="heading" style={styles.title}>
                {title}
              </Text>
              {Object.entries(samples).map(([name, Sample]) => (
                <View key={name} style={styles.sample}>
                  <Text style={styles.name}>{name}</Text>
                  <Sample />
                </View>
              ))}
            </View>
          ))}
        </ScrollView>
      </PortalProvider>
    </GestureHandlerRootView>
  );
}

/**
 * Samples that reach from edge to edge cancel the padding of 16 with a horizontal margin of -16 in
 * their own files, so these numbers have to change together.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white500},
  content: {padding: 16},
  title: {...Typography['24b'], color: Colors.primaryA500, marginVertical: 16},
  sample: {marginBottom: 24},
  name: {...Typography['12m'], color: Colors.ink400, marginBottom: 8},
});
