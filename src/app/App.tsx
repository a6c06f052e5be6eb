// The outermost component. Around the frame of a wide browser window nothing else runs: the
// application is then in the page inside the frame.
import type {ComponentType} from 'react';
import {PhoneFrame, standsInPhoneFrame} from '@/platform/phoneFrame';

export const App: ComponentType = standsInPhoneFrame()
  ? PhoneFrame
  : require('./Application').Application;
