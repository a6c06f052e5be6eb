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
  /** Only an answer can be checked. */
  isAnswered?: boolean;
  onPressCheck?: () => void;
  onPressNext?: () => void;
};

/** In an exercise it checks the answer once. After that, and everywhere else, it goes on. */
export function ButtonNextResource({
  changeToBtnNext = false,
  exerciseType,
  isAnswered = true,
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
        disabled={checks && !isAnswered}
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
