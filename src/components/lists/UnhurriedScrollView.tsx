import {type Ref, startTransition} from 'react';
import {ScrollView, type ScrollViewProps} from 'react-native';

/**
 * For a long list of heavy rows, as its `renderScrollComponent`. The list draws rows in answer to
 * being scrolled; here that never holds up the finger, but is done piece by piece between frames.
 */
export const UnhurriedScrollView = ({
  onScroll,
  ...props
}: ScrollViewProps & {ref?: Ref<ScrollView>}) => (
  <ScrollView {...props} onScroll={event => startTransition(() => onScroll?.(event))} />
);
