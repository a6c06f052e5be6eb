import {BottomSheetBackdrop, type BottomSheetBackdropProps} from '@gorhom/bottom-sheet';

/** Dims the screen behind a sheet that has stops; a press closes the sheet. */
export const SheetBackdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    accessibilityLabel="Đóng"
    appearsOnIndex={0}
    disappearsOnIndex={-1}
  />
);
