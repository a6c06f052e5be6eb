import {useEffect, useEffectEvent, useRef} from 'react';
import {Dimensions, View, type ViewProps} from 'react-native';

type InViewPortProps = ViewProps & {
  onChange: (isVisible: boolean) => void;
  /** The milliseconds between two looks. */
  delay?: number;
  disabled?: boolean;
};

function isInWindow(x: number, y: number, width: number, height: number) {
  const window = Dimensions.get('window');
  const [bottom, right] = [y + height, x + width];
  return bottom !== 0 && y >= 0 && bottom <= window.height && right > 0 && right <= window.width;
}

/** Tells when its content has come wholly into the window, and when it has left it. */
export function InViewPort({onChange, delay = 100, disabled = false, ...props}: InViewPortProps) {
  const view = useRef<View>(null);
  const report = useEffectEvent(onChange);
  useEffect(() => {
    if (disabled) return;
    let reported: boolean | undefined;
    const look = () =>
      view.current?.measureInWindow((...rectangle) => {
        const isVisible = isInWindow(...rectangle);
        if (isVisible !== reported) report(isVisible);
        reported = isVisible;
      });
    const timer = setInterval(look, delay);
    return () => clearInterval(timer);
  }, [delay, disabled]);
  return <View ref={view} collapsable={false} {...props} />;
}
