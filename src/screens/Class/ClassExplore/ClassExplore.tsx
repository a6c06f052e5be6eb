// The classes that the user has joined.
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useClassExplore} from '@/api/classes/queries';
import {BottomInset} from '@/components/elements/BottomInset';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {FlashList} from '@/components/lists/FlashList';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {Colors} from '@/theme';
import {ClassExploreItem} from './ClassExploreItem';

/**
 * The line break is part of the text, so the message stays in two parts at any window width.
 */
const NO_CLASSES =
  'Sau khi đăng ký tham gia các lớp học,\nbài đăng hay và mới nhất trong lớp sẽ được hiển thị';

/**
 * The empty component covers three cases. With data but no rows it shows the message above,
 * without data it shows the progress bar during a fetch, and without data or a fetch it offers a
 * retry. Testing data first keeps a background refetch of an empty list from bringing the bar
 * back.
 */
export function ClassExplore() {
  // Sizes only the loading bar: a window 800 high gives it 320.
  const {height} = useWindowDimensions();
  // No header is drawn above the list, so the screen pads itself below the status bar.
  const {top} = useSafeAreaInsets();
  const {data, isFetching, refetch} = useClassExplore();
  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <FlashList
        data={data}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => <ClassExploreItem group={item} />}
        ListEmptyComponent={
          data ? (
            <EmptyList label={NO_CLASSES} />
          ) : isFetching ? (
            <ProgressBar style={{height: height / 2.5}} />
          ) : (
            <LoadFailed onRetry={refetch} />
          )
        }
        ListFooterComponent={BottomInset}
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
