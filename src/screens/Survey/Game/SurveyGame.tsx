import {type Ref, useImperativeHandle, useReducer} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {CustomerServices} from '@/components/course/CustomerServices';
import {BottomInset} from '@/components/elements/BottomInset';
import {Button} from '@/components/elements/Button';
import {Sudoku} from '@/components/sudoku/Sudoku';
import {SudokuCard, SudokuCardHeader, SudokuRules} from '@/components/sudoku/SudokuGuide';
import {pushModal, type ScreenProps} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import type {HostedPage} from '../Host/CheckingExerciseV2';

const LEVEL = 30;

type SurveyGameProps = ScreenProps<typeof Screens.SurveyGame> & {ref?: Ref<HostedPage>};

/** The sudoku that passes the time until the doctor's result. It needn't be solved. */
export function SurveyGame({componentId, exerciseId, ref}: SurveyGameProps) {
  const [round, onPressReset] = useReducer((count: number) => count + 1, 0);
  const modalProps = {id: exerciseId, componentIdParent: componentId};
  const onPressBack = () => pushModal(Screens.ModalBackSurveyGame, modalProps);
  const onPressComplete = () => pushModal(Screens.ModalGameSurvey, modalProps);

  useImperativeHandle(ref, () => ({onPressBack}));

  return (
    <View style={styles.screen}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <SudokuRules />
        <SudokuCardHeader />
        <SudokuCard>
          <Sudoku
            key={round}
            gameId={`trial ${exerciseId}`}
            level={LEVEL}
            resetGame={onPressReset}
          />
        </SudokuCard>
        <Button
          label="HOÀN THÀNH"
          onPress={onPressComplete}
          style={styles.complete}
          labelStyle={styles.label}
        />
        <BottomInset />
      </ScrollView>
      <CustomerServices exerciseId={exerciseId} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  content: {paddingBottom: 16},
  complete: {
    alignSelf: 'center',
    width: Dimens.width - 80,
    height: 48,
    marginTop: 12,
    borderRadius: 20,
    backgroundColor: Colors.primaryA500,
  },
  label: {...Typography['16b'], color: Colors.white500},
});
