import {useEffect, useRef} from 'react';
import {Keyboard, ScrollView, type ScrollViewProps} from 'react-native';

/** Holds a review form. Its text field lies near the end, which comes into view with the keyboard. */
export function FormScroll(props: ScrollViewProps) {
  const scrollView = useRef<ScrollView>(null);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => scrollView.current?.scrollToEnd());
    return () => shown.remove();
  }, []);
  return (
    <ScrollView
      ref={scrollView}
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...props}
    />
  );
}
