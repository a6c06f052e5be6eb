import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import {Button} from '@/components/elements/Button';
import {Avatar} from '@/components/images/Avatar';
import {openOwnProfile} from '@/navigation/routing/handleDeeplinkNavigation';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import type {RootState} from '@/store';
import {Colors, Typography} from '@/theme';

export function CourseV2Header() {
  const avatar = useSelector((state: RootState) => state.app.user.avatar);
  return (
    <View style={styles.bar}>
      <Avatar
        owner={avatar}
        source={{uri: avatar}}
        size={32}
        aria-label="Trang cá nhân"
        onPress={openOwnProfile}
      />
      <Text role="heading" style={styles.title}>
        Khóa học
      </Text>
      <Button
        icon="ic-search"
        onPress={() => openBare(Screens.SearchSuggestion)}
        style={styles.search}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {height: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16},
  title: {...Typography['16b'], flex: 1, textAlign: 'center', color: Colors.ink900},
  search: {width: 32, height: 48},
});
