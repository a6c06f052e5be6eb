import {type ReactNode, useRef} from 'react';
import {ScrollView, type StyleProp, View, type ViewStyle} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';
import {useKeyboardClearance} from '@/components/modals/CloseOnDragModal/useKeyboardClearance';

type AnswerScrollViewProps = {contentStyle?: StyleProp<ViewStyle>; children: ReactNode};

/** A page that keeps its text box above the keyboard. A tap on an empty spot closes the keyboard. */
export function AnswerScrollView({contentStyle, children}: AnswerScrollViewProps) {
  const scrollView = useRef<ScrollView>(null);
  const offset = useSharedValue(0);
  const room = useKeyboardClearance(scrollView, offset);
  return (
    <ScrollView
      ref={scrollView}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={64}
      onScroll={({nativeEvent}) => offset.set(nativeEvent.contentOffset.y)}
      contentContainerStyle={contentStyle}
    >
      {children}
      <View style={room} />
    </ScrollView>
  );
}
