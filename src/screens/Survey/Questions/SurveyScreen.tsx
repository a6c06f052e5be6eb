import {StyleSheet, Text, View} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {Picture} from '@/components/images/Picture';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

/** The introduction to the health survey. */
export const SurveyScreen = () => (
  <View style={styles.screen}>
    <View style={styles.band}>
      <Picture
        source={require('@assets/imgs/survey/introduction.webp')}
        contentFit="cover"
        style={styles.picture}
      />
      <Text role="heading" style={styles.invitation}>
        Mẹ hãy hoàn thành hồ sơ sức khỏe để nhận được đánh giá trực tiếp từ bác sĩ nhé.
      </Text>
    </View>
    <View style={styles.content}>
      <Text style={styles.text}>
        Hoàn thành hồ sơ chỉ trong <Text style={styles.duration}>2 phút</Text> để xác định tình
        trạng sức khỏe thai nhi hiện tại
      </Text>
      <ActionButton
        title="BẮT ĐẦU"
        onPress={() => openBare(Screens.SurveyQuestion)}
        textStyle={Typography['16b']}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  band: {height: 254, justifyContent: 'center'},
  picture: {position: 'absolute', width: '100%', height: '100%'},
  invitation: {...Typography['20b'], width: '52%', marginLeft: 24, color: Colors.ink900},
  content: {padding: 24},
  text: {...Typography['16r'], textAlign: 'center', color: Colors.ink900},
  duration: {...Typography['16b'], color: Colors.primaryA500},
});
