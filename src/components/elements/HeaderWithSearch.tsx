import {StyleSheet, Text} from 'react-native';
import {Button} from '@/components/elements/Button';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {Touchable} from '@/components/elements/Touchable';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

type HeaderWithSearchProps = {title: string; onPressTitle?: () => void; onPressBack: () => void};

/** The top of a topic or a class, with the way to the community's search. */
export const HeaderWithSearch = ({title, onPressTitle, onPressBack}: HeaderWithSearchProps) => (
  <ScreenHeader
    onBack={onPressBack}
    right={
      <Button
        icon="ic-search"
        iconSize={24}
        aria-label="Tìm kiếm"
        onPress={() => openBare(Screens.SearchSuggestion)}
        style={styles.search}
      />
    }
    style={styles.bar}
  >
    <Touchable
      role={onPressTitle ? 'button' : 'none'}
      disabled={!onPressTitle}
      onPress={onPressTitle}
      style={styles.middle}
    >
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </Touchable>
  </ScreenHeader>
);

const styles = StyleSheet.create({
  bar: {zIndex: 1, ...Colors.shadow_3},
  middle: {height: 52, justifyContent: 'center'},
  title: {...Typography['16b'], color: Colors.ink900, textAlign: 'center'},
  search: {width: 48, height: 48},
});
