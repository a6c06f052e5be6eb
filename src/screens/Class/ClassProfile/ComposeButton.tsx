/*
 * Turns a press into a login check and then the editor for this class, with the debounce outermost
 * so that it guards the login step too.
 */
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {logUserInfo} from '@/analytics/events';
import type {Id} from '@/api/records';
import {CreateButton} from '@/components/feed/CreateButton';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {requireLogin} from '@/navigation';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';

/** Floats over the posts of a class, and opens the editor. */
export function ComposeButton({classId}: {classId: Id}) {
  const {bottom} = useSafeAreaInsets();
  const compose = usePressDebounce(() =>
    requireLogin(() => {
      // Logging is not awaited, and its failure is dropped, so it can neither delay nor stop the
      // editor.
      logUserInfo(FIREBASE_LOG_EVENT.editorOpen).catch(() => {});
      openBare(Screens.Post, {groupId: classId, disableBackToTabRootAfterSubmitPost: true});
    }),
  );
  return <CreateButton inset={bottom} onPress={() => compose()} />;
}
