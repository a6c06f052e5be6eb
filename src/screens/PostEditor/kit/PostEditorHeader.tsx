/*
 * Puts the post button opposite a back arrow that hides the keyboard and then pops the screen
 * named by the navigation context. Without a componentId there, the arrow only hides the keyboard.
 */
import {Keyboard} from 'react-native';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {popScreen} from '@/navigation/popScreen';
import {PostButton} from './PostButton';

/** A header whose arrow closes the screen that it stands on. */
export function PostEditorHeader({onPressPost}: {onPressPost: () => void}) {
  const {componentId} = useNavigationContext();
  function back() {
    Keyboard.dismiss();
    if (componentId) popScreen(componentId);
  }
  return <ScreenHeader onBack={back} right={<PostButton onPress={onPressPost} />} />;
}
