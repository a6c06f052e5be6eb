import {StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {logUserInfo} from '@/analytics/events';
import type {CourseSalesInfo} from '@/api/practice/records';
import type {Id} from '@/api/records';
import {ActionButton} from '@/components/elements/ActionButton';
import {useLoaded} from '@/components/hooks/useLoaded';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {fetchRemoteValue} from '@/config/remoteConfig';
import {REMOTE_CONFIG_DEFAULTS} from '@/config/remoteConfigDefaults';
import {followOutsideLink} from '@/navigation/outsideLinks';
import {showWebview} from '@/navigation/pushes';
import {Colors, Typography} from '@/theme';

const BUILT_IN = REMOTE_CONFIG_DEFAULTS.CTApregnantCourse;

type SalesFooterProps = {
  courseId: Id;
  course?: CourseSalesInfo['course'];
  /** Only when the links could not be had. */
  onRetry?: () => void;
};

/** The two calls to action of the sales page. They wait for the course's links. */
export function SalesFooter({courseId, course, onRetry}: SalesFooterProps) {
  const {bottom} = useSafeAreaInsets();
  const labels = useLoaded(() => fetchRemoteValue({key: 'CTApregnantCourse', fallback: BUILT_IN}));
  const traits = {Course_id: Number(courseId)};

  function askForAdvice() {
    logUserInfo('Course_practice_list_sub_button_click', traits);
    followOutsideLink(course?.sub_cta_url);
  }

  function activate() {
    logUserInfo('Course_practice_list_cr_button', traits);
    if (course?.main_cta_url) showWebview(course.main_cta_url, 'Kích hoạt VIP');
  }

  const style = [styles.footer, {paddingBottom: Math.max(bottom, 10)}];
  if (onRetry) return <LoadFailedRow onRetry={onRetry} style={style} />;
  return (
    <View style={style}>
      <Text style={styles.promise}>Hoàn tiền 100% nếu không hài lòng</Text>
      <View style={styles.buttons}>
        <ActionButton
          title={labels.data?.subCTA?.name || BUILT_IN.subCTA.name}
          disabled={!course}
          enabledColor={Colors.primaryB50}
          onPress={askForAdvice}
          style={styles.button}
          textStyle={[Typography['14b'], course && styles.advice]}
        />
        <ActionButton
          title={labels.data?.mainCTA?.name || BUILT_IN.mainCTA.name}
          disabled={!course}
          enabledColor={Colors.primaryA500}
          onPress={activate}
          textStyle={Typography['14b']}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    paddingHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.divider,
    backgroundColor: Colors.white500,
  },
  promise: {...Typography['12r'], paddingVertical: 8, textAlign: 'center', color: Colors.ink400},
  buttons: {flexDirection: 'row', gap: 12},
  button: {flex: 1, width: 'auto', marginTop: 0},
  advice: {color: Colors.primaryB500},
});
