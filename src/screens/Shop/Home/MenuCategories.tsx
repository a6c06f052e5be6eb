import {StyleSheet, View} from 'react-native';
import {logUserInfo} from '@/analytics/events';
import type {Category} from '@/api/shop/catalogueRecords';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {BoxHeader} from '@/components/products';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {scale} from '@/utils/scaling';
import {menuSource, openCategory} from '../openTargets';
import {CategoryTile} from '../widgets/CategoryTile';

const TITLE = 'Danh mục sản phẩm';
const ALL_CATEGORIES = -1;

function open(entry: Category) {
  if (entry.id === ALL_CATEGORIES) {
    logUserInfo(FIREBASE_LOG_EVENT.ecHomeAllCateClick);
    openTitled(Screens.ShopCategory, TITLE, {
      analyticsTraits: menuSource('Menu Categories', entry.id),
    });
  } else {
    logUserInfo(FIREBASE_LOG_EVENT.ecHomeCateClick, {product_cate: String(entry.id)});
    openCategory(entry, {analyticsTraits: menuSource('MenuTop', entry.id)});
  }
}

/** The top categories, five in a row. There are no entries while they load. */
export const MenuCategories = ({entries}: {entries?: Category[]}) => (
  <View>
    <BoxHeader label={TITLE} />
    {entries ? (
      <View style={styles.grid}>
        {entries.map(entry => (
          <CategoryTile
            key={entry.id}
            entry={entry}
            side={scale(63.8)}
            onPress={() => open(entry)}
            style={styles.tile}
          />
        ))}
      </View>
    ) : (
      <ProgressBar style={styles.loading} />
    )}
  </View>
);

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, paddingHorizontal: 5, paddingBottom: 8},
  tile: {width: '20%'},
  loading: {height: 200},
});
