/*
 * Lays out the avatar, the title with an optional tick, the caller's line below it and an optional
 * button in one row. It holds no course logic: the parent decides whether to invite, with which
 * words, and what a tap does.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Image} from '@/components/images/Image';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';

type CourseHeaderProps = {
  avatar?: string | null;
  /**
   * Serves as width and height, and half of it as the radius, so 40 gives a circle of radius 20.
   */
  avatarSize: number;
  title?: string | null;
  hasTick?: boolean;
  /** Invites to register; without it there is no button. */
  invitation?: string;
  /**
   * Required even without an invitation, though it can then not be triggered. It is called without
   * the press event.
   */
  onPressRegister: () => void;
  /** The line under the title. */
  children: ReactNode;
};

/** Names the course, and invites those who don't own it to try it. */
export function CourseHeader({
  avatar,
  avatarSize,
  title,
  hasTick = false,
  invitation,
  onPressRegister,
  children,
}: CourseHeaderProps) {
  // The debounce keeps a quick second tap from registering twice. As a hook it has to run on each
  // render, also when there is no button.
  const register = usePressDebounce(onPressRegister);
  const circle = {width: avatarSize, height: avatarSize, borderRadius: avatarSize / 2};
  return (
    <View style={styles.row}>
      <Image source={avatar} recyclingKey={avatar} style={[styles.avatar, circle]} />
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {hasTick && <Icon source={IconAssets.green_tick} width={15} height={15} />}
        </View>
        {children}
      </View>
      {invitation ? (
        <Touchable onPress={() => register()} style={styles.button}>
          <Text style={styles.buttonText}>{invitation}</Text>
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The texts take the space beside the avatar and the button. `flexShrink` lets a long title be
 * shortened to one line, so the tick after it keeps its place. The row has a minimum height only,
 * so taller content can stretch it.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    gap: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.ink50,
  },
  avatar: {backgroundColor: Colors.ink50},
  texts: {flex: 1},
  titleRow: {flexDirection: 'row', alignItems: 'center', gap: 4},
  title: {...Typography['16b'], color: Colors.ink900, flexShrink: 1},
  button: {
    minHeight: 40,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Colors.primaryA500,
    justifyContent: 'center',
  },
  buttonText: {...Typography['12m'], color: Colors.white500},
});
