import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {BoxHeader} from '@/components/products';
import {Colors} from '@/theme';

/** How the rows of the home name themselves in events. */
export const HOME_LIST_NAME = 'Trang chủ mua sắm';

type PanelProps = {label: string; onPressAll: () => void; children?: ReactNode};

/** A tinted section with its header. A spinner stands in it until it has content. */
export const Panel = ({label, onPressAll, children}: PanelProps) => (
  <LinearGradient colors={['#FFF0F4', Colors.white500]} start={{x: 0, y: 0}} end={{x: 1, y: 1}}>
    <BoxHeader label={label} onPress={onPressAll} />
    {children ?? <ProgressBar style={styles.loading} />}
  </LinearGradient>
);

const styles = StyleSheet.create({loading: {height: 222}});
