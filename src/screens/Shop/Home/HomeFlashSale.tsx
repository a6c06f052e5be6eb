import {useMemo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {listOf} from '@/api/records';
import type {HomeSale} from '@/api/shop/catalogueRecords';
import {changeOf} from '@/api/shop/homeQueries';
import {CountDown} from '@/components/elements/CountDown';
import {BoxHeader} from '@/components/products';
import {SMALL_CARD} from '@/components/products/cardSizes';
import {ProductRow} from '@/components/products/ProductRow';
import {NO_TRAITS} from '@/components/products/selection';
import {HOME_EC_BOX_NAME} from '@/config/constants/analytics';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {HOME_LIST_NAME} from './Panel';
import {useIsSeen} from './seenSections';

const TRAITS = {...NO_TRAITS, box_name: HOME_EC_BOX_NAME.flashSales};
const MOST_SHOWN = 10;

const openAll = () => openTitled(Screens.FlashSale, 'Flash Sale', {isCallData: true});

/** The running or the coming flash sale. */
export function HomeFlashSale({sale}: {sale: HomeSale}) {
  const products = useMemo(() => listOf(sale.products).slice(0, MOST_SHOWN), [sale]);
  const {isRunning = false} = sale;
  const target = changeOf(sale);
  const isSeen = useIsSeen('flashSale');

  return (
    <View>
      <BoxHeader onPress={openAll}>
        {isRunning ? (
          <View role="heading" aria-label="Flash sale" style={styles.mark}>
            <Icon source={IconAssets.flash} width={20} height={20} fill={Colors.orange500} />
            <Text style={styles.markText}>FLASH SALE</Text>
          </View>
        ) : (
          <Text style={styles.coming}>Bắt đầu trong</Text>
        )}
        <CountDown
          key={target}
          endTime={target}
          theme={isRunning ? undefined : Colors.ink900}
          style={styles.clock}
        />
      </BoxHeader>
      <ProductRow
        products={products}
        listName={HOME_LIST_NAME}
        traits={TRAITS}
        size={SMALL_CARD}
        withPromotions={isRunning}
        isSeen={isSeen}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {flexDirection: 'row', alignItems: 'center', gap: 2},
  markText: {...Typography['16b'], color: Colors.orange500, transform: [{skewX: '-10deg'}]},
  coming: {...Typography['16m'], color: Colors.ink900, textTransform: 'uppercase'},
  clock: {marginLeft: 8},
});
