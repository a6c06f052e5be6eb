import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {CriteriaSelection, ReviewCriteria} from '@/api/reviews/requests';
import {CriteriaItem} from './CriteriaItem';

export type CriteriaReviewHandle = {getSelectedCriteriaOptions: () => CriteriaSelection};

type CriteriaReviewProps = {
  ref?: Ref<CriteriaReviewHandle>;
  criteriaRates: ReviewCriteria;
  /** Earlier answers. */
  selectedCriteriaOptions?: CriteriaSelection;
  disabled?: boolean;
  /** Of what is reviewed. */
  id: number;
};

const untouched = (groups: ReviewCriteria): CriteriaSelection =>
  groups.map(({id, option = []}) => ({id, selectedOption: option.map(() => 0)}));

/** Asks for one of two answers to each criterion. */
export function CriteriaReview({
  ref,
  criteriaRates,
  selectedCriteriaOptions,
  disabled = false,
  id,
}: CriteriaReviewProps) {
  const [selection, setSelection] = useState(
    () => selectedCriteriaOptions ?? untouched(criteriaRates),
  );
  useImperativeHandle(ref, () => ({getSelectedCriteriaOptions: () => selection}), [selection]);

  const choose = (groupIndex: number, criterion: number, answer: number) =>
    setSelection(groups =>
      groups.map((group, index) => {
        if (index !== groupIndex) return group;
        const selectedOption = [...group.selectedOption];
        selectedOption[criterion] = answer;
        return {...group, selectedOption};
      }),
    );

  return (
    <View style={styles.list}>
      {criteriaRates.map((group, groupIndex) =>
        group.option?.map((criterion, index) => (
          <CriteriaItem
            // biome-ignore lint/suspicious/noArrayIndexKey: a criterion is known by its position
            key={`${id}-${group.id}-${index}`}
            data={criterion}
            selectedIndex={selection[groupIndex]?.selectedOption[index] ?? 0}
            disabled={disabled}
            onSelect={answer => choose(groupIndex, index, answer)}
          />
        )),
      )}
    </View>
  );
}

const styles = StyleSheet.create({list: {marginBottom: 12}});
