/*
 * Closes a panel with the row of days and an arrow, and passes a picked day up through `onChange`.
 * The row is keyed by the id of today's day, so it is mounted afresh, and forgets what it
 * remembered, when another day becomes today.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {PregnantAssistantTab} from './PregnantAssistantTab';
import {todayOf} from './pregnancyDays';
import type {PanelProps} from './types';

/** The way to the other days, and a tip of the lecture below. */
export function PanelFoot({data = [], active, onChange, hideArrow, hideLecture}: PanelProps) {
  if (hideLecture) return null;
  return (
    <View style={styles.foot}>
      {data.length > 0 && active && (
        <PregnantAssistantTab
          // It remembers which day is today.
          key={todayOf(data)?.id}
          data={data}
          active={active}
          onPressItem={day => {
            // The day that is selected already isn't reported again, though the row still scrolls
            // to it.
            if (day.id !== active.id) onChange(day);
          }}
          itemStyle={styles.tab}
          todayStyle={styles.today}
        />
      )}
      {!hideArrow && (
        <Icon
          source={IconAssets.arrow_up}
          width={12}
          height={12}
          fill={Colors.white500}
          style={styles.arrow}
        />
      )}
    </View>
  );
}

/**
 * The automatic margin pushes the foot to the bottom when the panel's minimum height leaves room.
 */
const styles = StyleSheet.create({
  foot: {marginTop: 'auto', paddingBottom: 16},
  tab: {backgroundColor: 'transparent'},
  today: {backgroundColor: Colors.white500},
  arrow: {position: 'absolute', bottom: 0, alignSelf: 'center'},
});
