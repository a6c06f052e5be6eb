/*
 * Turns a week's record and the stored child into the props of a `WeekCard`. The texts and
 * measures come from the week that is shown, while the gender and photo come from the youngest
 * child and stay the same from week to week. The birthday decides how the card behaves: without
 * one it shows placeholders and its button invites the user to enter the date.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text} from 'react-native';
import {useSelector} from 'react-redux';
import {type BabyInfo, GENDER} from '@/api/family/records';
import {Button} from '@/components/elements/Button';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {BabyAvatar} from '@/components/family/BabyAvatar';
import {useBabyPhoto} from '@/components/family/useBabyPhoto';
import {Picture} from '@/components/images/Picture';
import {selectYoungestChild} from '@/store/family/slices';
import {Colors, Typography, theme} from '@/theme';
import {CaptionedPicture, NO_DATE, WeekCard} from '../Assistant/WeekCard';
import {FAMILY_ICONS} from '../icons';

/**
 * The keys are typed as unknown so that a missing child or gender can be looked up too; it finds
 * nothing and falls to `UNKNOWN_GENDER`.
 */
const GENDERS = new Map<unknown, {label: string; icon: number}>([
  [GENDER.boy, {label: 'Con trai', icon: FAMILY_ICONS.boy}],
  [GENDER.girl, {label: 'Con gái', icon: FAMILY_ICONS.girl}],
]);
const UNKNOWN_GENDER = {label: 'Giới tính', icon: FAMILY_ICONS.newborn};

type NewBornInfoProps = {
  /**
   * The record of the shown week, from which the title, description and measures are taken.
   */
  dataNewBorn: BabyInfo;
  /** The baby's own as "DD/MM/YYYY", whichever week is shown; empty while none is recorded. */
  birthday: string;
  /**
   * Called for both wordings of the button, so the caller has to look at the birthday to know
   * which was meant.
   */
  onPress: () => void;
  onPressUpdate: () => void;
};

/** The card of a week of the baby's life. */
export function NewBornInfo({
  dataNewBorn: {assistance, weight, height},
  birthday,
  onPress,
  onPressUpdate,
}: NewBornInfoProps) {
  const child = useSelector(selectYoungestChild);
  const {label, icon} = GENDERS.get(child?.gender) ?? UNKNOWN_GENDER;
  // With a weight of 9.1 and no height this gives "9.1kg/ —cm". When both are missing or 0 it
  // gives an empty string, which removes the line. A 0 beside a real value is kept, since `??`
  // replaces only null and undefined.
  const size = weight || height ? `${weight ?? '—'}kg/ ${height ?? '—'}cm` : '';
  // `||` lets an empty description, and not just a missing one, give way to that of the parent
  // topic.
  const description = assistance?.topic?.desc || assistance?.parentTopic?.topic?.desc;
  // With no birthday the size is `NO_DATE` and not empty, so its line stays as a placeholder under
  // the one for the date. The week's measures are left out then, even if there are some.
  return (
    <WeekCard
      picture={
        child?.image ? (
          <BabyPhoto description={description} />
        ) : (
          <LinearGradient colors={[Colors.orange50, Colors.orange200]} style={styles.invitation}>
            <Text style={styles.description}>{description}</Text>
            <BabyAvatar size={115} />
          </LinearGradient>
        )
      }
      title={assistance?.topic?.name}
      aside={
        <>
          <Picture source={icon} style={styles.genderIcon} />
          <Text style={styles.gender}>{label}</Text>
        </>
      }
      date={birthday}
      size={birthday ? size : NO_DATE}
      action={birthday ? 'Chia sẻ của mẹ' : 'Cập nhật ngày sinh'}
      onPress={onPress}
      onPressEdit={onPressUpdate}
    />
  );
}

/**
 * A component of its own, so that `useBabyPhoto` runs only while the child has an image. The bar
 * takes the button's place during an upload, so a second change cannot be started from here
 * meanwhile.
 */
function BabyPhoto({description}: {description?: string | null}) {
  const {image, isUploading, change} = useBabyPhoto();
  return (
    <>
      <CaptionedPicture uri={image} caption={description} aspectRatio={4 / 3} />
      {isUploading ? (
        <ProgressBar size={18} color={Colors.white500} style={styles.camera} />
      ) : (
        <Button
          icon="ic-camera"
          iconSize={20}
          iconColor={Colors.white500}
          aria-label="Đổi ảnh con"
          onPress={change}
          style={styles.camera}
        />
      )}
    </>
  );
}

/**
 * The button and the progress bar share `camera`, so the swap does not move anything. A radius of
 * 20 on a side of 40 makes it a circle.
 */
const styles = StyleSheet.create({
  invitation: {flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16},
  description: {...Typography['16m'], flex: 1, color: Colors.ink900},
  genderIcon: {width: 24, height: 24},
  gender: {...Typography['14m'], color: Colors.ink400},
  camera: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT,
  },
});
