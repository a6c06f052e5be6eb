// What the dialogs about points have in common.
import {Colors, Typography} from '@/theme';

export const BACKDROP = 'rgba(0, 0, 0, 0.8)';
export const WHEEL_BACKDROP = 'rgba(0, 0, 0, 0.56)';

export const mainButton = {enabledColor: Colors.primaryA500, textStyle: Typography['16b']};
