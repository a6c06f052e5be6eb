// What the application tells the navigation host: layouts (which screens stand where) and
// options (how each of them looks). Every option group is optional. Groups are laid over each other
// field by field: the defaults, those of the tabs and the stack, the screen's own, those merged later.
import type {ComponentType} from 'react';
import type {ImageSourcePropType} from 'react-native';

/** A glyph of an icon font, ready to be drawn in a top bar without waiting. */
export type GlyphImage = {glyph: string; fontFamily: string; size: number; color: string};
export type ButtonIcon = GlyphImage | ImageSourcePropType;

export type TopBarButton = {
  id: string;
  icon?: ButtonIcon;
  text?: string;
  color?: string;
  accessibilityLabel?: string;
};

type FadeAnimation = {alpha: {from: number; to: number; duration: number}};

export type ScreenOptions = {
  layout?: {
    backgroundColor?: string;
    componentBackgroundColor?: string;
    orientation?: ('portrait' | 'landscape')[];
  };
  statusBar?: {
    style?: 'light' | 'dark';
    backgroundColor?: string;
    translucent?: boolean;
    drawBehind?: boolean;
    visible?: boolean;
    hideWithTopBar?: boolean;
  };
  topBar?: {
    visible?: boolean;
    height?: number;
    animate?: boolean;
    elevation?: number;
    background?: {color?: string};
    title?: {
      text?: string;
      alignment?: 'center' | 'fill';
      color?: string;
      fontFamily?: string;
      fontSize?: number;
    };
    backButton?: {icon?: ButtonIcon; color?: string; fontFamily?: string; fontSize?: number};
    leftButtons?: TopBarButton[];
    rightButtons?: TopBarButton[];
  };
  sideMenu?: {left?: {enabled?: boolean}};
  bottomTabs?: {
    visible?: boolean;
    drawBehind?: boolean;
    animate?: boolean;
    backgroundColor?: string;
    titleDisplayMode?: 'alwaysShow';
    tabsAttachMode?: 'together' | 'onSwitchToTab';
    currentTabIndex?: number;
    animateTabSelection?: boolean;
  };
  bottomTab?: {
    text?: string;
    icon?: ButtonIcon;
    selectedIcon?: ButtonIcon;
    testID?: string;
    fontFamily?: string;
    fontSize?: number;
    textColor?: string;
    selectedTextColor?: string;
    selectedFontSize?: number;
    badge?: string;
    dotIndicator?: {visible?: boolean};
  };
  modalPresentationStyle?: 'fullScreen' | 'overCurrentContext';
  animations?: {showModal?: FadeAnimation; dismissModal?: FadeAnimation};
  overlay?: {interceptTouchOutside?: boolean};
  popGesture?: boolean;
  /** What the Android back key, the browser's back button and Escape may close; both default to true. */
  hardwareBackButton?: {dismissModalOnPress?: boolean; popStackOnPress?: boolean};
  blurOnUnmount?: boolean;
};

export type ScreenLayout = {
  kind: 'screen';
  name: string;
  id?: string;
  options?: ScreenOptions;
  props?: Record<string, unknown>;
};
export type StackLayout = {
  kind: 'stack';
  id?: string;
  children: ScreenLayout[];
  options?: ScreenOptions;
};
export type TabsLayout = {
  kind: 'tabs';
  id: string;
  children: StackLayout[];
  options?: ScreenOptions;
};
export type Layout = ScreenLayout | StackLayout | TabsLayout;

/**
 * Every shown screen gets its own component id beside the props of its caller. A component may carry
 * options of its own; those it is pushed or shown with are laid over them. One whose code is still on
 * its way names the promise of it, which must not reject, and is drawn when that is kept.
 */
// biome-ignore lint/suspicious/noExplicitAny: each screen has props of its own
export type ScreenComponent = ComponentType<any> & {
  options?: ScreenOptions;
  /** Gives a promise while the code of the screen is on its way. */
  loading?: () => Promise<unknown> | undefined;
  /** It costs little to build, and so doesn't wait for the first frame of its slide. */
  isLight?: boolean;
};
export type ScreenFactory = () => ScreenComponent;

export type ScreenEvent = {
  componentId: string;
  componentName: string;
  componentType: 'Component';
  props: Record<string, unknown>;
};
export type ButtonPressedEvent = {componentId: string; buttonId: string};
export type TabSelectedEvent = {selectedTabIndex: number; unselectedTabIndex: number};
export type ModalDismissedEvent = {componentId: string; componentName: string};
export type Unsubscribe = () => void;

export type NavigationConstants = {
  statusBarHeight: number;
  topBarHeight: number;
  bottomTabsHeight: number;
};

/** The whole surface of the host. Each change resolves once the screen it concerns has moved. */
export type NavigationHost = {
  registerScreen(name: string, factory: ScreenFactory): void;
  /** Called with the id of a screen that is to be shown and has no registration yet. */
  setLazyRegistrator(register: (name: string) => void): void;
  isRegistered(name: string): boolean;
  setDefaultOptions(options: ScreenOptions): void;

  setRoot(layout: Layout): Promise<string>;
  /** The target is a component id or a stack id; resolves with the new screen's component id. */
  push(targetId: string, layout: ScreenLayout): Promise<string>;
  pop(targetId: string): Promise<string>;
  popToRoot(targetId: string): Promise<string>;
  showModal(layout: ScreenLayout | StackLayout): Promise<string>;
  dismissModal(componentId: string): Promise<string>;
  /** All of them: they would hide a screen that is pushed below. */
  dismissModals(): void;
  showOverlay(layout: ScreenLayout): Promise<string>;
  dismissOverlay(componentId: string): Promise<string>;
  /** The target is a component, stack or tab-root id; `bottomTabs.currentTabIndex` selects a tab. */
  mergeOptions(targetId: string, options: ScreenOptions): void;
  /** False for a screen that has been closed, or is just closing. */
  isOpen(componentId: string): boolean;
  /** The screen to which closing this one leads. */
  openerOf(componentId: string): string | undefined;
  /** Resolves with true once nothing lies over the screen, or with false once the user has left it. */
  whenFree(componentId: string): Promise<boolean>;

  /**
   * Takes over the back button while the given screen, or else the one in front right now, is in
   * front. The handler registered last is asked first; true means that it has dealt with the press.
   */
  onBackPressed(handler: () => boolean, componentId?: string): Unsubscribe;

  constants(): Promise<NavigationConstants>;

  onAppLaunched(listener: () => void): Unsubscribe;
  onScreenAppeared(listener: (event: ScreenEvent) => void): Unsubscribe;
  onScreenDisappeared(listener: (event: ScreenEvent) => void): Unsubscribe;
  onButtonPressed(listener: (event: ButtonPressedEvent) => void): Unsubscribe;
  /** Also raised for a tab chosen by the program, and for one that is already selected. */
  onTabSelected(listener: (event: TabSelectedEvent) => void): Unsubscribe;
  onModalDismissed(listener: (event: ModalDismissedEvent) => void): Unsubscribe;
};
