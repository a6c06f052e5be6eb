/*
 * Samples of the feed's reminders and of its video cards. One reminder sample asks the store for
 * the user's real reminders; the others pass made-up vouchers, products and experts straight to
 * the reminder components. The video sample replaces a scrolling list: buttons write to shared
 * values that both cards receive, so playback can be tried without scrolling.
 */
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';
import {useDispatch} from 'react-redux';
import {ActionButton} from '@/components/elements';
import {FeedReminder, VideoCard} from '@/components/feed';
import {CartVoucherReminder} from '@/components/feed/FeedReminder/CartVoucherReminder';
import {FollowInfluencerReminder} from '@/components/feed/FeedReminder/FollowInfluencerReminder';
import {ReviewProductReminder} from '@/components/feed/FeedReminder/ReviewProductReminder';
import type {AppDispatch} from '@/store';
import {getFeedReminders} from '@/store/feed/reminder';
import {Colors} from '@/theme';
import {cards} from '../cardSamples';
import {authors, photos, products} from '../postSamples';
import {Row} from '../Row';
import type {Section} from '../section';

/**
 * Unix time in seconds, read once when the module loads. The voucher deadlines count from that
 * moment, not from when a sample is opened.
 */
const now = Math.floor(Date.now() / 1000);
/**
 * The defaults keep both names strings even if the array holds fewer than two pictures.
 */
const [image = '', otherImage = ''] = photos.squares;
const lines = products.map(({name, price}) => ({image, name, price, quantity: 2}));

/**
 * Ends 7508 seconds after the module loads, that is 2 hours, 5 minutes and 8 seconds. The count
 * limits only the product lines; the total price is the same for two products and for three.
 */
const voucher = (count: number) => ({
  reminder: {image: otherImage, description: 'Giỏ hàng của mẹ được giảm 10%'},
  reminderCartId: 57,
  endTime: now + 2 * 3600 + 5 * 60 + 8,
  products: {items: lines.slice(0, count), totalPrice: 1234567},
  couponCode: 'MEYEU10',
  cartId: 1,
});

/**
 * The default statistic stands before the spread, so an expert who brings one keeps it: the second
 * shows 1234 questions and 1500000 followers. The last entry has id 0 and no introduction, the
 * sparse case.
 */
const experts = [
  {...authors.doctor, introduction: 'Bác sĩ Sản phụ khoa, 15 năm kinh nghiệm', isFollow: 1},
  {...authors.lan, statistic: {numberQuestion: 1234, numberFollower: 1500000}},
  {id: 0, name: 'Không còn ở đây', type: 9},
].map(expert => ({statistic: {numberQuestion: 0, numberFollower: 1234}, ...expert}));

/** What the service reminds this user of; closing one shows the next when the page opens again. */
function Served() {
  const dispatch = useDispatch<AppDispatch>();
  // FeedReminder takes no props here, so the request has to be dispatched for it when the sample
  // mounts.
  useEffect(() => {
    dispatch(getFeedReminders.request());
  }, [dispatch]);
  return (
    <View style={styles.wide}>
      <FeedReminder />
    </View>
  );
}

export const FeedReminders: Section = {
  'FeedReminder, from the service': Served,
  'A voucher for two products': () => (
    <View style={styles.wide}>
      <CartVoucherReminder data={voucher(2)} />
    </View>
  ),
  'A voucher for three': () => (
    <View style={styles.wide}>
      <CartVoucherReminder data={voucher(3)} />
    </View>
  ),
  'A product to review': () => (
    <View style={styles.wide}>
      <ReviewProductReminder data={{id: 101, name: products[0]?.name, image, orderItemId: 9101}} />
    </View>
  ),
  'Experts to follow': () => (
    <View style={styles.wide}>
      <FollowInfluencerReminder data={experts} />
    </View>
  ),
};

const video = cards['With a video'];
/**
 * Both posts copy one record. The second needs its own id, because the id is the React key and
 * also the value that says which card is in view.
 */
const videoPosts = [
  {...video, products: products as typeof video.products},
  {...video, id: 3013, content: 'Bé tắm rất ngoan.', products: products.slice(0, 1) as []},
];

/** The buttons do what a list does: they say which card is in view. */
function VideoList() {
  // Shared values rather than React state: writing to them does not render this list again. Null
  // means no card is in view, which holds until a button is pressed.
  const viewAbilityItem = useSharedValue<number | null>(null);
  const viewAbilityWindow = useSharedValue(true);
  const videoAudioPlaybackEnabled = useSharedValue(false);
  return (
    <View style={styles.wide}>
      <Row>
        {videoPosts.map(({id}, index) => (
          <ActionButton
            key={id}
            title={`Card ${index + 1}`}
            onPress={() => {
              // Stores the post's id, not its index, although the button's title counts from 1.
              viewAbilityItem.value = id;
            }}
            style={styles.button}
          />
        ))}
        <ActionButton
          title="Screen"
          onPress={() => {
            // Flips the flag for the whole window, which starts as true; the chosen card stays as
            // it was.
            viewAbilityWindow.value = !viewAbilityWindow.value;
          }}
          style={styles.button}
        />
      </Row>
      {videoPosts.map((post, index) => (
        <VideoCard
          key={post.id}
          post={post}
          index={index}
          listName="Gallery"
          analyticsTraits={{tab_name: 'discover', box_name: 'gallery'}}
          viewAbilityItem={viewAbilityItem}
          viewAbilityWindow={viewAbilityWindow}
          videoAudioPlaybackEnabled={videoAudioPlaybackEnabled}
        />
      ))}
    </View>
  );
}

export const FeedVideos: Section = {'VideoCard, two in a list': VideoList};

const styles = StyleSheet.create({
  wide: {marginHorizontal: -16, backgroundColor: Colors.ink50},
  button: {width: 100, marginTop: 0},
});
