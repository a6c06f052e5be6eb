/*
 * Draws the consent sentence with two links that open the policies in a web view. Its line breaks
 * are fixed where the window has room for them and left to the text layout where it has not.
 */
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {enterKeyLinks} from '@/components/elements/Touchable/browserGaps';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {APP_POLICY} from '@/config/constants';
import {pushSingleScreen} from '@/navigation';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

/**
 * `title` heads the opened screen and falls back to the label; the terms link passes a shorter
 * one.
 */
type PolicyLinkProps = {label: string; title?: string; uri: string};

function PolicyLink({label, title = label, uri}: PolicyLinkProps) {
  const {componentId} = useNavigationContext();
  const press = usePressDebounce(() => {
    // Outside a screen with an id there is nothing to push onto, and the press does nothing.
    if (componentId) pushSingleScreen(componentId, Screens.WebViewScreen, title, {uri});
  });
  return (
    <Text role="link" onPress={() => press()} style={styles.link}>
      {label}
    </Text>
  );
}

/** The longest of its three lines needs it, at the usual text size. */
const ROOM_FOR_LINES = 340;

/** What a person agrees to by signing in. */
export function AgreeFooter() {
  const {width, fontScale} = useWindowDimensions();
  // At width 360 and font scale 1 the limit is 340, so the breaks stay. At scale 1.3 it is 442,
  // and spaces let the lines wrap by themselves.
  const lineEnd = width < ROOM_FOR_LINES * fontScale ? ' ' : '\n';
  return (
    <View {...enterKeyLinks} style={styles.footer}>
      <Text style={styles.text}>
        {`Bằng việc ấn vào Tiếp tục,${lineEnd}bạn đã đồng ý với `}
        <PolicyLink label="Chính sách quyền riêng tư" uri={APP_POLICY.privacyPolicy} />
        {` và${lineEnd}`}
        <PolicyLink
          label="Các điều khoản sử dụng"
          title="Điều khoản sử dụng"
          uri={APP_POLICY.termOfUse}
        />
        {' của ứng dụng'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {padding: 16, alignItems: 'center'},
  text: {...Typography['14r'], color: Colors.ink900, textAlign: 'center'},
  link: {...Typography['14m'], color: Colors.primaryA900},
});
