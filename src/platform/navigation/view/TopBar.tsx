import {Image, Pressable, StyleSheet, Text, View} from 'react-native';
import {host, pressButton, TOP_BAR_HEIGHT} from '../host';
import type {ButtonIcon, ScreenOptions, TopBarButton} from '../types';

type TopBarOptions = NonNullable<ScreenOptions['topBar']>;
type Props = {componentId: string; topBar: TopBarOptions; canGoBack: boolean};

const SIDE = 44;

export function Icon({icon, color, size}: {icon: ButtonIcon; color?: string; size?: number}) {
  if (typeof icon === 'object' && 'glyph' in icon)
    return (
      <Text
        aria-hidden
        style={{
          fontFamily: icon.fontFamily,
          fontSize: size ?? icon.size,
          color: color ?? icon.color,
        }}
      >
        {icon.glyph}
      </Text>
    );
  return (
    <Image
      source={icon}
      resizeMode="contain"
      tintColor={color}
      style={size ? {width: size, height: size} : styles.image}
    />
  );
}

type ButtonProps = Omit<TopBarButton, 'id'> & {label: string; onPress: () => void};

const Button = ({icon, text, color, label, onPress}: ButtonProps) => (
  <Pressable
    role="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({pressed}) => [styles.button, pressed && styles.pressed]}
  >
    {icon && <Icon icon={icon} color={color} />}
    {!!text && <Text style={[styles.buttonText, {color}]}>{text}</Text>}
  </Pressable>
);

export const hasTopBar = ({topBar}: ScreenOptions) => !!topBar?.visible && topBar.height !== 0;

/** The back button of its own shows on pushed screens whose options name no left buttons. */
export function TopBar({componentId, topBar, canGoBack}: Props) {
  const {leftButtons, rightButtons = [], backButton, title, elevation = 0} = topBar;
  const draw = (fallback: string) => (button: TopBarButton) => (
    <Button
      {...button}
      key={button.id}
      label={button.accessibilityLabel || button.text || fallback}
      onPress={() => pressButton({componentId, buttonId: button.id})}
    />
  );
  const hasOwnBack = canGoBack && !leftButtons;
  const widest = Math.max(hasOwnBack ? 1 : (leftButtons?.length ?? 0), rightButtons.length);
  const side = {minWidth: title?.alignment === 'fill' ? 0 : widest * SIDE};
  return (
    <View
      style={[
        styles.bar,
        {height: topBar.height ?? TOP_BAR_HEIGHT, backgroundColor: topBar.background?.color},
        elevation > 0 && {boxShadow: `0 ${elevation}px ${elevation * 3}px rgba(23, 43, 77, 0.12)`},
      ]}
    >
      <View style={[styles.side, side]}>
        {hasOwnBack && (
          <Button
            icon={backButton?.icon}
            text={backButton?.icon ? undefined : '‹'}
            color={backButton?.color}
            label="Quay lại"
            onPress={() => host.pop(componentId)}
          />
        )}
        {leftButtons?.map(draw('Quay lại'))}
      </View>
      <Text
        role={title?.text ? 'heading' : undefined}
        numberOfLines={1}
        style={[
          styles.title,
          title?.alignment === 'fill' && styles.leading,
          {color: title?.color, fontFamily: title?.fontFamily, fontSize: title?.fontSize ?? 16},
        ]}
      >
        {title?.text}
      </Text>
      <View style={[styles.side, styles.end, side]}>{rightButtons.map(draw('Tùy chọn'))}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4, zIndex: 1},
  side: {flexDirection: 'row'},
  end: {justifyContent: 'flex-end'},
  title: {flex: 1, textAlign: 'center', paddingHorizontal: 4},
  leading: {textAlign: 'left', paddingHorizontal: 12},
  button: {
    minWidth: SIDE,
    height: SIDE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: {fontSize: 16, paddingHorizontal: 8},
  pressed: {opacity: 0.5},
  image: {width: 24, height: 24},
});
