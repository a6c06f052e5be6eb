import {RefreshControl} from 'react-native';
import {Colors} from '@/theme';
import type {PullToRefreshProps} from './types';

/** The `refreshControl` of a list: pulling the list down at its top reads it anew. */
export const PullToRefresh = (props: PullToRefreshProps) => (
  <RefreshControl {...props} tintColor={Colors.brandA} colors={[Colors.brandA]} />
);
