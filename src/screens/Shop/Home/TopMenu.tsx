import {ScrollView, StyleSheet, View} from 'react-native';
import type {TopMenuEntry} from '@/api/shop/catalogueRecords';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {menuSource, openCategory} from '../openTargets';
import {CategoryTile} from '../widgets/CategoryTile';

/** There are no entries while they load. On a `theme` colour the names are white. */
type TopMenuProps = {entries?: TopMenuEntry[]; theme?: string | null};

const TARGET = {landingPage: 1, flashSale: 2, category: 3};
const MOST_IN_ONE_ROW = 7;
const BOX = 'MenuTop';

function open({name, endpoint}: TopMenuEntry) {
  const title = name ?? '';
  const id = endpoint?.value ?? 0;
  const analyticsTraits = menuSource(BOX);
  switch (endpoint?.type) {
    case TARGET.landingPage:
      return openTitled(Screens.LandingPage, title, {pageId: id, pageName: title, analyticsTraits});
    case TARGET.flashSale:
      return openTitled(Screens.FlashSale, title, {isCallData: true, analyticsTraits});
    case TARGET.category:
      return openCategory({id, name}, {analyticsTraits: menuSource(BOX, id)});
  }
}

/** The tiles under the large banners. Many of them stand in two rows, column by column. */
export function TopMenu({entries, theme}: TopMenuProps) {
  if (!entries) return <View style={styles.placeholder} />;
  const hasTwoRows = entries.length > MOST_IN_ONE_ROW;
  const size = hasTwoRows ? 2 : 1;
  const starts = entries.flatMap((_entry, index) => (index % size ? [] : index));
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={{backgroundColor: theme || Colors.white500}}
      contentContainerStyle={styles.strip}
    >
      {starts.map(start => (
        <View key={start} style={styles.column}>
          {entries.slice(start, start + size).map((entry, row) => (
            <CategoryTile
              // biome-ignore lint/suspicious/noArrayIndexKey: an entry has no id
              key={row}
              entry={entry}
              side={scale(36)}
              onPress={() => open(entry)}
              style={styles.tile}
              nameStyle={[styles.name, Boolean(theme) && styles.onTheme]}
            />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  placeholder: {height: 160},
  strip: {flexGrow: 1, justifyContent: 'space-evenly'},
  column: {gap: 5},
  tile: {width: scale(74), minHeight: scale(74), paddingTop: 8},
  // The second row stays level under a name of two lines.
  name: {...Typography['10m'], minHeight: 2 * Typography['10m'].lineHeight},
  onTheme: {color: Colors.white500},
});
