import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  useBottomSheet,
} from '@gorhom/bottom-sheet';
import {useBackKey} from '@/components/hooks/useBackKey';

/** Dims the screen behind a sheet that has stops; a press or the back key closes the sheet. */
export function SheetBackdrop(props: BottomSheetBackdropProps) {
  const sheet = useBottomSheet();
  useBackKey(() => sheet.close());
  return (
    <BottomSheetBackdrop
      {...props}
      accessibilityLabel="Đóng"
      accessibilityHint="Quay lại phần bên dưới"
      appearsOnIndex={0}
      disappearsOnIndex={-1}
    />
  );
}
