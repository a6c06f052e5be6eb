/*
 * Samples of small status displays: progress bars and rings, badges, clocks, countdowns and user
 * marks. Each sample lines up several variants of one component, chosen around default props,
 * extreme values and custom colours. None keeps state, but the countdowns work out their end time
 * on every render.
 */
import {View} from 'react-native';
import {
  Badge,
  CircularGradientProgress,
  Clock,
  CountDown,
  ProgressBar,
  UserLabel,
} from '@/components/elements';
import {getUserIndicator} from '@/components/elements/UserIndicator';
import {USER_TYPES} from '@/config/constants';
import {Colors} from '@/theme';
import {Row} from '../Row';
import type {Section} from '../section';

/**
 * Unix time in seconds: the millisecond clock is divided by 1000 before the hour is added.
 */
const inOneHour = () => Date.now() / 1000 + 3600;

export const Indicators: Section = {
  ProgressBar: () => (
    <View style={{height: 48, flexDirection: 'row'}}>
      <ProgressBar style={{width: 80}} />
      <ProgressBar style={{width: 80}} color={Colors.primaryA500} size="small" />
      <ProgressBar style={{width: 80}} color={Colors.primaryB300} size={40} />
    </View>
  ),
  // 99 and 100 sit on either side of the step to three digits. Text values are passed as well as
  // numbers.
  Badge: () => (
    <Row>
      <Badge value={3} />
      <Badge value={99} status="success" />
      <Badge value={100} status="error" onPress={() => {}} />
      <Badge value="Mới" status="warning" />
      <Badge value="120" status="highlight" size={24} />
    </Row>
  ),
  // 0.3 and 99.7 lie just inside the ends, which shows how nearly empty and nearly full differ
  // from 0 and 100.
  CircularGradientProgress: () => (
    <Row>
      {[0, 0.3, 50.5, 99.7, 100].map(progress => (
        <CircularGradientProgress key={progress} label="Tiến độ" progress={progress} />
      ))}
      <CircularGradientProgress
        label="Tiến độ"
        progress={72}
        size={64}
        padding={8}
        belowStrokeColor={Colors.primaryB100}
        beginColor={Colors.primaryB200}
        endColor={Colors.primaryB500}
        fillColor={Colors.white500}
        progressTextStyle={{fontSize: 14}}
      />
    </Row>
  ),
  Clock: () => (
    <Row>
      <Clock time={2} />
      <Clock time={120} paused />
    </Row>
  ),
  // The factor scales the whole timestamp, not the hour: at 1.7 billion seconds it adds 170000,
  // about 47 hours, so the second countdown runs for roughly two days.
  CountDown: () => (
    <Row>
      <CountDown endTime={inOneHour()} />
      <CountDown endTime={inOneHour() * 1.0001} theme={Colors.ink900} />
    </Row>
  ),
  'UserLabel and getUserIndicator': () => (
    <Row>
      <UserLabel label="Chuyên gia" />
      {Object.values(USER_TYPES).map(type => {
        // A type may have an indicator, a label or neither. The indicator wins and is drawn on a
        // grey circle; without one the label is shown.
        const {indicate, label} = getUserIndicator(type, 20);
        return indicate ? (
          <View
            key={type}
            style={{width: 48, height: 48, borderRadius: 24, backgroundColor: Colors.ink100}}
          >
            {indicate}
          </View>
        ) : (
          label && <View key={type}>{label}</View>
        );
      })}
    </Row>
  ),
};
