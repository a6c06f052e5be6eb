/*
 * Draws the bar with a promise and two buttons: one to get in touch, one to activate the course.
 * The labels come from the remote configuration while the addresses come from the course record,
 * so the two can arrive at different times. Each press is logged first and then leads to a web
 * view, except that a contact link to Zalo is handed to the platform's opener.
 */
import {StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {FeedCourseRecord} from '@/api/courses/records';
import {TapArea} from '@/components/elements/TapArea';
import {showWebview} from '@/navigation';
import {open} from '@/platform/opener';
import type {RemoteValues} from '@/session/remoteValues';
import {Colors, Typography} from '@/theme';
import {logInterest} from './logInterest';

/** The labels of the buttons; null until the remote configuration is there. */
export type CallsToAction = RemoteValues['configCTApregnantCourse'] | null;

export function FeedCourseDetailFooter({
  data,
  configCTA,
}: {
  data: FeedCourseRecord;
  configCTA: CallsToAction;
}) {
  const {bottom} = useSafeAreaInsets();
  // Undefined while configCTA is null. The label is also passed to the web view along with the
  // address, so a press before the configuration arrives passes undefined there.
  const contactLabel = configCTA?.subCTA?.name;
  const vipLabel = configCTA?.mainCTA?.name;

  function contact() {
    logInterest('Course_practice_list_sub_button_click', data);
    const link = data.course?.subCtaUrl ?? '';
    // The test matches the word anywhere in the address and is case-sensitive. A rejection from
    // the opener is swallowed, so a link that can't be opened leaves the user on this page. A
    // missing address has become an empty string above and takes the web view branch.
    if (link.includes('zalo')) open(link).catch(() => {});
    else showWebview(link, contactLabel);
  }
  function activate() {
    logInterest('Course_practice_list_cr_button', data);
    showWebview(data.course?.mainCtaUrl ?? '', vipLabel);
  }

  return (
    <View style={[styles.footer, {paddingBottom: bottom + 8}]}>
      <Text style={styles.promise}>Hoàn tiền 100% nếu không hài lòng</Text>
      <View style={styles.buttons}>
        <TapArea onPress={contact} style={styles.button}>
          <Text style={styles.label}>{contactLabel}</Text>
        </TapArea>
        <TapArea onPress={activate} style={[styles.button, styles.main]}>
          <Text style={[styles.label, styles.mainLabel]}>{vipLabel}</Text>
        </TapArea>
      </View>
    </View>
  );
}

/**
 * Both buttons take flex 1 and so share the row equally. The main one layers its fill and its
 * white label over the common styles, which is why it comes later in the style arrays. The bottom
 * padding is set inline because it depends on the inset: an inset of 34 gives 42.
 */
const styles = StyleSheet.create({
  footer: {
    gap: 6,
    paddingTop: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.ink50,
    backgroundColor: Colors.white500,
  },
  promise: {...Typography['12r'], textAlign: 'center', color: Colors.ink400},
  buttons: {flexDirection: 'row', gap: 12},
  button: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    borderWidth: 1,
    borderColor: Colors.primaryA500,
  },
  main: {backgroundColor: Colors.primaryA500},
  label: {...Typography['14b'], color: Colors.primaryA500},
  mainLabel: {color: Colors.white500},
});
