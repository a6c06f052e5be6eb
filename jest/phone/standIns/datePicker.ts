// Android's dialog for a date. There is one at most.
import {AppState} from 'react-native';
import {reportFault} from '../support/faults';

type Options = {value: number; minimumDate: number; maximumDate: number};
type Result = {action: 'dateSetAction' | 'dismissedAction'; timestamp?: number};
type Dialog = {
  options: Options;
  shown: number;
  answer: (result: Result) => void;
  isGone?: boolean;
};

const TOO_LATE = 'Can not perform this action after onSaveInstanceState';

let dialog: Dialog | undefined;

function close(result: Result) {
  const closed = dialog;
  dialog = undefined;
  closed?.answer(result);
  return closed !== undefined;
}

function opened() {
  if (!dialog) throw new Error('No date dialog is open');
  return dialog;
}

export const dateDialog = {
  isOpen: () => dialog !== undefined && !dialog.isGone,
  /** It stays between the first moment of the earliest day and the last one of the latest. */
  turnTo(year: number, month: number, day: number) {
    const {minimumDate, maximumDate} = opened().options;
    const first = new Date(minimumDate).setHours(0, 0, 0, 0);
    const last = new Date(maximumDate).setHours(23, 59, 59, 999);
    const wanted = new Date(year, month - 1, day).getTime();
    opened().shown = Math.min(Math.max(wanted, first), last);
  },
  /** Answers with the day that is shown, at the time of day that it was opened with. */
  confirm() {
    const {options, shown} = opened();
    const time = new Date(options.value);
    const timestamp = new Date(shown).setHours(time.getHours(), time.getMinutes(), 0, 0);
    close({action: 'dateSetAction', timestamp});
  },
  cancel: () => close({action: 'dismissedAction'}),
};

const specs = '@react-native-community/datetimepicker/src/specs/NativeModule';
jest.doMock(`${specs}DatePicker`, () => ({
  __esModule: true,
  default: {
    // One that is open already only turns to the other date, and this call is never answered.
    open: (options: Options) =>
      new Promise<Result>(answer => {
        // A new one ends the whole application in the background.
        if (AppState.currentState !== 'active' && !dialog) reportFault(TOO_LATE);
        if (dialog) dialog.shown = options.value;
        else dialog = {options, shown: options.value, answer};
      }),
    async dismiss() {
      if (AppState.currentState === 'active') return close({action: 'dismissedAction'});
      // In the background the dialog goes, but for Android it is still open.
      if (dialog) dialog.isGone = true;
      throw new Error(TOO_LATE);
    },
  },
}));
for (const unused of ['TimePicker', 'MaterialDatePicker', 'MaterialTimePicker']) {
  jest.doMock(specs + unused, () => ({}));
}
