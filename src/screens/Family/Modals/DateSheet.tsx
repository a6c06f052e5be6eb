/*
 * Frames a date form as a bottom panel with a picture on top, a save button below and a closing
 * cross in the corner. It holds no state: the modal that uses it keeps the date, passes the fields
 * as `children` and says whether saving is possible or under way.
 */
import type {ReactNode} from 'react';
import {type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {Button} from '@/components/elements/Button';
import {Picture} from '@/components/images/Picture';
import type {PictureSource} from '@/components/images/sources';
import {BottomPanel} from '@/components/modals/BottomPanel';
import {closeModal} from '@/components/modals/closeModal';
import {Typography} from '@/theme';

/**
 * The `componentId` must be that of the modal that draws the sheet, since closing goes by it.
 */
type DateSheetProps = {
  componentId: string;
  /** What a screen reader calls the sheet. */
  label: string;
  picture: ImageSourcePropType;
  /**
   * False disables the button; both modals here pass whether a date is filled in.
   */
  canSave: boolean;
  isSaving: boolean;
  onSave: () => void;
  children: ReactNode;
};

/** The sheet in which an assistant asks for a date. */
export function DateSheet({
  componentId,
  label,
  picture,
  canSave,
  isSaving,
  onSave,
  children,
}: DateSheetProps) {
  // Shared by the panel and the cross, so both ways of leaving do the same.
  const close = () => closeModal(componentId);
  return (
    <BottomPanel label={label} onClose={close}>
      <View style={styles.sheet}>
        <Picture source={picture as PictureSource} style={styles.picture} />
        {children}
        <ActionButton
          title="LƯU LẠI"
          disabled={!canSave}
          loading={isSaving}
          onPress={onSave}
          style={styles.save}
          textStyle={Typography['14b']}
        />
        <Button icon="ic-close" iconSize={20} onPress={close} style={styles.close} />
      </View>
    </BottomPanel>
  );
}

/**
 * The cross is positioned absolutely, so it takes no part in the column and its gaps.
 */
const styles = StyleSheet.create({
  sheet: {gap: 12, padding: 24},
  picture: {alignSelf: 'center', width: 58, height: 58},
  save: {marginTop: 8},
  close: {position: 'absolute', top: 8, right: 8, width: 44, height: 44},
});
