export type RangeInputProps = {
  value: number;
  maximum: number;
  /** Values are multiples of it; without one, any. */
  step?: number;
  label: string;
  /** The value in words. */
  valueText: string;
  /** How much further than the track the area reaches that takes touches. */
  reach: {top: number; bottom: number};
  onStart: () => void;
  onChange: (value: number) => void;
  onEnd: () => void;
  /** With the keyboard, that is. */
  onFocus: (isFocused: boolean) => void;
};

/** Half the width of the thumb: its middle runs from one end of the track to the other. */
export const THUMB_RADIUS = 8;
