import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import {borderTop, Colors} from '@/theme';
import {OrangeButton} from '../OrangeButton';

const FOOT_HEIGHT = 71;

/** The bar across the foot of a page. */
export const PageFoot = ({children}: {children: ReactNode}) => (
  <View style={styles.bar}>{children}</View>
);

type ButtonNextResourceProps = {
  /** The button then never checks. */
  changeToBtnNext?: boolean;
  exerciseType?: number | null;
  onPressCheck?: () => void;
  onPressNext?: () => void;
};

/** In an exercise it checks the answer once. After that, and everywhere else, it goes on. */
export function ButtonNextResource({
  changeToBtnNext = false,
  exerciseType,
  onPressCheck,
  onPressNext,
}: ButtonNextResourceProps) {
  const [wasChecked, setWasChecked] = useState(false);
  const checks = exerciseType === EXERCISE_TYPE.exercise && !changeToBtnNext && !wasChecked;

  function check() {
    setWasChecked(true);
    onPressCheck?.();
  }

  return (
    <PageFoot>
      <OrangeButton
        label={checks ? 'Kiểm tra' : 'Tiếp tục'}
        onPress={checks ? check : onPressNext}
        style={styles.button}
      />
    </PageFoot>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...borderTop,
    height: FOOT_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white500,
  },
  button: {width: 180, height: 46},
});
