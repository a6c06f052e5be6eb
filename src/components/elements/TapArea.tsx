import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Touchable, type TouchableProps} from './Touchable';

/** A card or a row that opens something: of a burst of taps, only the first one acts. */
export function TapArea({
  onPress,
  ...props
}: Omit<TouchableProps, 'onPress'> & {onPress?: () => void}) {
  const press = usePressDebounce(onPress);
  return <Touchable {...props} onPress={() => press()} />;
}
