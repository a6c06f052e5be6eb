import type {Bounds, Day} from './days';

export type DatePickerProps = {
  title: string;
  initial: Day;
  bounds: Bounds;
  onConfirm: (day: Day) => void;
  onCancel: () => void;
};
