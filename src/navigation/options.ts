// How screens look: the defaults of all of them, and the groups that the operations share.

import {host} from '@/platform/navigation';
import type {ScreenLayout, ScreenOptions, TopBarButton} from '@/platform/navigation/types';
import {Colors} from '@/theme/Colors';
import {iconsMap} from '@/theme/iconsMap';
import {component} from './layouts';
import type {ParamsOf} from './params';
import type {ScreenId} from './Screens';

export type TopBarOptions = NonNullable<ScreenOptions['topBar']>;

/** The id of every button that leads back; one listener pops the screen of whichever is pressed. */
export const BACK_BUTTON_ID = '_GOBACK';

export const noTopBar: TopBarOptions = {visible: false, height: 0};
export const noBottomTabs = {visible: false, drawBehind: true, animate: true};
export const whitePage = {backgroundColor: '#ffffff', componentBackgroundColor: '#ffffff'};

/** The screen reaches up behind the status bar, whose signs are light or dark. */
export const clearStatusBar = (style: 'light' | 'dark') => ({
  translucent: true,
  drawBehind: true,
  style,
  backgroundColor: 'transparent',
});

export const backButton = (id = BACK_BUTTON_ID): TopBarButton => ({
  id,
  icon: iconsMap['ic-chevron-left'],
  text: '',
  color: Colors.ink400,
  accessibilityLabel: 'Quay lại',
});

const topBarWithBack = (title?: TopBarOptions['title']): TopBarOptions => ({
  visible: true,
  height: 50,
  elevation: 1,
  animate: true,
  title: {alignment: 'center', color: Colors.ink900, fontFamily: 'Roboto-Regular', ...title},
  leftButtons: [backButton()],
});

/** The group of a visible top bar with a title and a way back. */
export const opShowHeader = (title = ''): TopBarOptions => topBarWithBack({text: title});

/** The options of a pushed screen with a top bar. */
export const defaultPushComponentOptions = (title?: TopBarOptions['title']): ScreenOptions => ({
  layout: whitePage,
  topBar: topBarWithBack(title),
  sideMenu: {left: {enabled: false}},
  bottomTabs: noBottomTabs,
});

/** A screen that fills the window. A given option group replaces the one here as a whole. */
export const singleScreen = <Screen extends ScreenId>(
  screenId: Screen,
  props = {} as ParamsOf<Screen>,
  options?: ScreenOptions,
): ScreenLayout =>
  component(screenId, {topBar: noTopBar, bottomTabs: noBottomTabs, ...options}, props);

export function setDefaultOptions() {
  host.setDefaultOptions({
    layout: {orientation: ['portrait'], componentBackgroundColor: '#FFF'},
    statusBar: {style: 'dark', backgroundColor: '#ffffff', hideWithTopBar: true},
    topBar: {
      visible: false,
      elevation: 0,
      animate: true,
      background: {color: 'white'},
      backButton: {
        icon: require('@assets/icons/ic_chevronback.png'),
        color: Colors.ink900,
        fontFamily: 'Roboto-Regular',
        fontSize: 16,
      },
      title: {
        fontFamily: 'Roboto-Bold',
        fontSize: 16,
        color: Colors.ink900,
        alignment: 'center',
      },
    },
    modalPresentationStyle: 'fullScreen',
    bottomTabs: {
      backgroundColor: '#ffffff',
      titleDisplayMode: 'alwaysShow',
      tabsAttachMode: 'onSwitchToTab',
      drawBehind: false,
    },
    bottomTab: {
      fontFamily: 'Roboto-Regular',
      fontSize: 12,
      textColor: Colors.ink400,
      selectedFontSize: 12,
      selectedTextColor: Colors.ink900,
    },
  });
}
