/*
 * Gallery samples for the feed's banners and its floating ad, exported as two sections that map a
 * label to a component. Every banner sample goes through one card wrapper, filled either from
 * fixed records or from the rows of a real feed request.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import type {BannerRow, FeedBanner} from '@/api/feed/records';
import {fetchFeedPosts} from '@/api/feed/requests';
import {BannerCard, FloatingAds, ItemSeparator} from '@/components/feed';
import {LOCATION_BUBBLE} from '@/config/constants/ads';
import {Colors} from '@/theme';
import {samplePictures} from '../samplePictures';
import type {Section} from '../section';

/**
 * The spread comes last, so a sample states only what differs: sample(2, {}) keeps the empty title
 * and endPointType 0.
 */
const sample = (id: number, banner: Partial<FeedBanner>): FeedBanner => ({
  id,
  type: 1,
  title: '',
  image: samplePictures.wide,
  endPointType: 0,
  endPointUrl: '',
  ...banner,
});

const oneBanner = [sample(1, {})];
const withoutAddress = [
  sample(1, {title: 'A', endPointType: 11}),
  sample(2, {}),
  sample(3, {title: 'C', endPointType: 100}),
];

const Card = ({banners, position}: {banners: FeedBanner[]; position: string}) => (
  <View style={styles.fullWidth}>
    <BannerCard banners={banners} position={position} />
  </View>
);

/** The banners that the first page of the feed brings. */
function ServedBanners() {
  const [rows, setRows] = useState<BannerRow[]>([]);
  // Runs once on mount and keeps only the 'adBanner' rows. A failed request is ignored, so the
  // rows stay empty and the sample draws nothing.
  useEffect(() => {
    fetchFeedPosts(0, 'v1/feed/discoveryV2')
      .then(page => setRows(page.filter(row => row.type === 'adBanner')))
      .catch(() => {});
  }, []);
  return rows.map(({id, data}) => <Card key={id} banners={data.banners} position={data.id} />);
}

export const FeedBanners: Section = {
  'BannerCard, from the service': ServedBanners,
  'BannerCard, one picture': () => <Card banners={oneBanner} position="2" />,
  'BannerCard, no address': () => <Card banners={withoutAddress} position="5" />,
  ItemSeparator: () => (
    <View style={styles.fullWidth}>
      <ItemSeparator />
    </View>
  ),
};

/** The bubble of the day opens with it. */
export const FloatingAd: Section = {
  // The height follows the window: 800 points give a page of 640.
  FloatingAds: function Floating() {
    const {height} = useWindowDimensions();
    return (
      <View style={[styles.fullWidth, styles.page, {height: height * 0.8}]}>
        <FloatingAds position="ecommerce" location={LOCATION_BUBBLE.feed} />
      </View>
    );
  },
};

/**
 * The components above read these styles when they render, after the module has finished loading,
 * so declaring them last works.
 */
const styles = StyleSheet.create({
  fullWidth: {marginHorizontal: -16},
  page: {backgroundColor: Colors.black50},
});
