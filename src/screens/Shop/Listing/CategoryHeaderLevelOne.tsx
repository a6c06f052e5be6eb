import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {Id} from '@/api/records';
import type {Banner, Category} from '@/api/shop/catalogueRecords';
import {Button} from '@/components/elements/Button';
import {BannerCarousel} from '@/components/images/BannerCarousel';
import {NO_TRAITS} from '@/components/products/selection';
import {Colors, Typography, theme} from '@/theme';
import {Dimens, scale} from '@/utils/scaling';
import {openCategory} from '../openTargets';
import {BannerItem} from '../widgets/BannerItem';
import {CategoryTile} from '../widgets/CategoryTile';

type CategoryHeaderProps = {cateId: Id; data: Category[]; banners: Banner[]};

const BANNER = {width: Dimens.width - 16, height: (Dimens.width - 16) / 3};
const FOLDED_COUNT = 6;

/** The banners of a category, and the categories below it. */
export function CategoryHeaderLevelOne({cateId, data, banners}: CategoryHeaderProps) {
  const [isExpanded, setIsExpanded] = useState(true);
  const traits = {...NO_TRAITS, box_name: 'banner Cate sản phẩm', product_cate_id: cateId};
  return (
    <View style={styles.header}>
      <BannerCarousel
        {...BANNER}
        banners={banners}
        renderBanner={(banner, index) => (
          <BannerItem
            data={banner}
            bannerStyle={BANNER}
            analyticsTraits={{...traits, position: index + 1}}
          />
        )}
      />
      <Text role="heading" style={styles.title}>
        Mua sắm theo danh mục
      </Text>
      <View style={styles.grid}>
        {(isExpanded ? data : data.slice(0, FOLDED_COUNT)).map(category => (
          <CategoryTile
            key={category.id}
            entry={category}
            side={scale(54)}
            onPress={() => openCategory(category)}
            style={styles.cell}
            nameStyle={styles.name}
          />
        ))}
      </View>
      {data.length > FOLDED_COUNT && (
        <Button
          label={isExpanded ? 'Thu gọn' : 'Xem thêm'}
          icon={isExpanded ? 'ic-chevron-up' : 'ic-chevron-down'}
          iconSize={12}
          iconColor={Colors.brandA}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.toggle}
          labelStyle={styles.toggleLabel}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {gap: 8, padding: 8, backgroundColor: theme.BORDER_COLOR},
  title: {...Typography['16m'], color: Colors.ink900},
  grid: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8},
  cell: {
    flexDirection: 'row',
    width: (Dimens.width - 24) / 2,
    borderRadius: 10,
    backgroundColor: Colors.white500,
  },
  name: {...Typography['14r'], flex: 1, paddingHorizontal: 4, textAlign: 'left'},
  toggle: {flexDirection: 'row-reverse', gap: 4, minHeight: 28},
  toggleLabel: {color: Colors.brandA},
});
