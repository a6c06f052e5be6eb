// Takes the place of a screen that failed. It stands outside all providers and uses none.
import {useEffect} from 'react';
import {Pressable, ScrollView, StyleSheet, Text} from 'react-native';
import {SafeAreaProvider, SafeAreaView} from 'react-native-safe-area-context';
import {CUSTOMER_SUPPORT} from '@/config/constants';
import {crashReporter} from '@/platform/crashReporter';
import {dial} from '@/platform/dialler';
import {restartApp} from '@/platform/restart';
import {noteFailure, noteRestart} from '@/session/failedStart';
import {queryClientPersister} from '@/session/queryCache';
import {Colors, Typography} from '@/theme';

const hotline = CUSTOMER_SUPPORT.customerService;
/**
 * Only for reading: a dot goes in after the fourth character, so 12345678 would show as 1234.5678.
 * Dialling uses the number without the dot.
 */
const shownHotline = `${hotline.slice(0, 4)}.${hotline.slice(4)}`;

const handleError = (error: unknown) => crashReporter.recordError(error);

export function ErrorFallback({error}: {error: unknown}) {
  // Without a dependency list this runs after each render, so an error that takes the place of the
  // first one is reported as well.
  useEffect(() => handleError(error));
  // The empty list limits this to once per mount: rendering the fallback again does not count as
  // another failure.
  useEffect(noteFailure, []);

  // The restart comes last because it ends the run in which the other steps have to be started.
  const restart = () => {
    handleError(error);
    // Saved server data may be what the screen fails on: it would fail again.
    queryClientPersister.removeClient();
    noteRestart();
    restartApp();
  };

  // The tree of the failed screen is gone, so the fallback brings its own safe-area provider.
  // String() copes with thrown values that are no Error: new Error('x') shows as "Error: x." and a
  // thrown 'x' as "x.". Scrolling keeps the button within reach below a long message.
  return (
    <SafeAreaProvider style={styles.screen}>
      <SafeAreaView style={styles.screen}>
        <ScrollView contentContainerStyle={styles.content}>
          <Text role="heading" style={styles.title}>
            Đã có lỗi xảy ra!
          </Text>
          <Text style={styles.support}>
            Vui lòng chụp lại màn hình và liên hệ với SĐT{' '}
            <Text role="link" style={styles.hotline} onPress={() => dial(hotline)}>
              {shownHotline}
            </Text>{' '}
            để nhận được hỗ trợ từ bộ phận hỗ trợ khách hàng
          </Text>
          <Text style={styles.error}>{String(error)}.</Text>
          <Pressable
            role="button"
            onPress={restart}
            style={({pressed}) => [styles.button, pressed && styles.pressed]}
          >
            <Text style={styles.label}>Khởi động lại</Text>
          </Pressable>
        </ScrollView>
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

/**
 * flexGrow lets short content fill the screen and stand in its middle, while long content can
 * still grow past the screen and scroll.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  content: {flexGrow: 1, justifyContent: 'center', marginHorizontal: 16, paddingVertical: 16},
  title: {...Typography['24b'], color: Colors.red500, marginBottom: 16},
  support: {...Typography['16m'], color: Colors.black, marginBottom: 16},
  hotline: {color: Colors.primaryA500},
  error: {...Typography['14r'], color: Colors.red500, marginBottom: 16},
  button: {backgroundColor: Colors.primaryA500, borderRadius: 50, padding: 16},
  pressed: {opacity: 0.8},
  label: {...Typography['16b'], color: Colors.white500, textAlign: 'center'},
});
