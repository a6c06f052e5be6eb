import {StyleSheet, Text, View} from 'react-native';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {TickMark} from '@/components/elements/TickMark';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {CREATE_POST_CONTENT_TYPES} from '@/config/constants/content';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

/** Lets a writer say what kind of post hers is. */
export function PostSelectContentType({
  componentId,
  selectedContentType,
  onSelectContentType,
}: ScreenProps<typeof Screens.PostSelectContentType>) {
  const choose = usePressDebounce(async (id: number) => {
    await goBack(componentId);
    if (id !== selectedContentType) onSelectContentType?.(id);
  });

  return (
    <View style={styles.screen}>
      <ScreenHeader
        title="Chọn loại nội dung"
        isModal
        onBack={() => goBack(componentId)}
        style={styles.ruled}
      />
      <Text style={[styles.note, styles.ruled]}>
        Mẹ hãy chọn loại nội dung là hỏi đáp để đặt câu hỏi dành cho Chuyên gia/ Bác sĩ nhé!
      </Text>
      {CREATE_POST_CONTENT_TYPES.map(({id, name}) => (
        <Touchable
          key={id}
          role="radio"
          aria-checked={id === selectedContentType}
          onPress={() => choose(id)}
          style={[styles.row, styles.ruled]}
        >
          <Text style={styles.name}>{name}</Text>
          <TickMark checked={id === selectedContentType} size={24} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  ruled: {borderBottomWidth: 1, borderBottomColor: Colors.black200},
  note: {...Typography['14r'], padding: 16, color: Colors.ink400},
  row: {height: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16},
  name: {...Typography['16r'], flex: 1, color: Colors.ink900},
});
