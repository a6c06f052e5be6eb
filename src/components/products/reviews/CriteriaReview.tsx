import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {type Id, listOf} from '@/api/records';
import type {CriteriaSelection, ReviewCriteria} from '@/api/reviews/records';
import {CriteriaItem} from './CriteriaItem';

export type CriteriaReviewHandle = {getSelectedCriteriaOptions: () => CriteriaSelection};

type CriteriaReviewProps = {
  ref?: Ref<CriteriaReviewHandle>;
  criteriaRates: ReviewCriteria;
  /** Earlier answers. */
  selectedCriteriaOptions?: CriteriaSelection | null;
  onChange?: (selection: CriteriaSelection) => void;
  disabled?: boolean;
  /** The id of what is reviewed. */
  id: Id;
};

/** Asks for one of two answers to each criterion. The first one is chosen until the user taps. */
export function CriteriaReview({
  ref,
  criteriaRates,
  selectedCriteriaOptions,
  onChange,
  disabled = false,
  id,
}: CriteriaReviewProps) {
  const [tapped, setTapped] = useState<Record<string, number>>({});
  const keyOf = (groupId: number, criterion: number) => `${id}-${groupId}-${criterion}`;
  const answerTo = (groupId: number, criterion: number, answers = tapped) =>
    answers[keyOf(groupId, criterion)] ??
    listOf(selectedCriteriaOptions).find(entry => entry?.id === groupId)?.selectedOption?.[
      criterion
    ] ??
    0;

  // The criteria may be read again while the form is open, so the answers follow those shown.
  const getSelectedCriteriaOptions = (answers = tapped) =>
    criteriaRates.map(group => ({
      id: group.id,
      selectedOption: listOf(group.option).map((_, index) => answerTo(group.id, index, answers)),
    }));
  useImperativeHandle(ref, () => ({getSelectedCriteriaOptions}));

  return (
    <View style={styles.list}>
      {criteriaRates.flatMap(group =>
        listOf(group.option).map((criterion, index) => {
          const key = keyOf(group.id, index);
          return (
            <CriteriaItem
              key={key}
              data={criterion ?? {}}
              selectedIndex={answerTo(group.id, index)}
              disabled={disabled}
              onSelect={answer => {
                const answers = {...tapped, [key]: answer};
                setTapped(answers);
                onChange?.(getSelectedCriteriaOptions(answers));
              }}
            />
          );
        }),
      )}
    </View>
  );
}

const styles = StyleSheet.create({list: {marginBottom: 12}});
