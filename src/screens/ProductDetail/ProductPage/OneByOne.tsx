import {Children, type ReactNode, useEffect, useState} from 'react';
import {useWindowDimensions, View} from 'react-native';

type OneByOneProps = {children: ReactNode; onDrawn: () => void};

/** Draws a section a frame, so that a slow phone answers the finger while a long page fills. */
export function OneByOne({children, onDrawn}: OneByOneProps) {
  const {height} = useWindowDimensions();
  const sections = Children.toArray(children);
  const [count, setCount] = useState(0);
  const isWhole = count >= sections.length;

  useEffect(() => {
    if (isWhole) return onDrawn();
    const next = requestAnimationFrame(() => setCount(count + 1));
    return () => cancelAnimationFrame(next);
  }, [count, isWhole, onDrawn]);

  return (
    <>
      {sections.slice(0, count)}
      {!isWhole && <View style={{height}} />}
    </>
  );
}
