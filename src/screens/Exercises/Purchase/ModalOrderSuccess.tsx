import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {FontIcon} from '@/components/elements/FontIcon';
import {Thumbnail} from '@/components/images/Thumbnail';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {formatNumber} from '@/utils/numbers';
import {Dimens, scale} from '@/utils/scaling';
import {isLink, isNullOrEmpty} from '@/utils/validators';
import {WaveFoot} from './WaveFoot';

const TITLE = 'Yeah!! Đặt hàng thành công rồi!';
const GREY = Colors.ink400;

/** Confirms the order of a course, with what was ordered and where it goes. */
export function ModalOrderSuccess(props: ScreenProps<typeof Screens.ModalOrderSuccess>) {
  const {componentId, courseName, courseImage, price, name, phone, address} = props;
  const onPressHideModal = () => closeModal(componentId, props.onBack);

  return (
    <Dialog
      label={TITLE}
      picture={require('@assets/imgs/course/orderSuccess.webp')}
      pictureStyle={styles.picture}
      onPressBackdrop={onPressHideModal}
      onPressClose={onPressHideModal}
      cardStyle={styles.card}
    >
      <Text role="heading" style={styles.title}>
        {TITLE}
      </Text>
      <View style={styles.order}>
        <View style={styles.row}>
          {isLink(courseImage) && <Thumbnail uri={courseImage} size={62} />}
          <View style={styles.fill}>
            <Text style={styles.course}>{courseName}</Text>
            {price ? <Text style={styles.price}>Giá {formatNumber(price)}đ</Text> : null}
          </View>
        </View>
        <Line text={name} icon={<FontIcon name="tag-user" size={16} color={GREY} />} />
        <Line
          text={phone}
          icon={<Icon source={IconAssets.phone_call} width={16} height={16} fill={GREY} />}
        />
        <Line text={address} icon={<FontIcon name="tag-location" size={16} color={GREY} />} />
      </View>
      <Text style={[styles.text, styles.centred]}>
        Mẹ chờ điện thoại xác nhận đơn hàng của Vemalo nhé!
      </Text>
      <WaveFoot>
        <ActionButton
          title="ĐÃ HIỂU"
          enabledColor={Colors.primaryA500}
          onPress={() => closeModal(componentId, props.onComplete)}
          style={styles.button}
          textStyle={Typography['14b']}
        />
      </WaveFoot>
    </Dialog>
  );
}

const Line = ({icon, text}: {icon: ReactNode; text?: string}) =>
  isNullOrEmpty(text) ? null : (
    <View style={styles.row}>
      {icon}
      <Text style={[styles.text, styles.fill]}>{text}</Text>
    </View>
  );

const styles = StyleSheet.create({
  card: {marginHorizontal: -4},
  // On a low screen the picture makes room for the button.
  picture: {width: scale(257), height: scale(Dimens.height < 600 ? 90 : 157)},
  title: {...Typography['16b'], textAlign: 'center', color: Colors.green700},
  order: {
    ...Colors.shadow_3,
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.white500,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 10},
  fill: {flex: 1},
  course: {...Typography['14b'], color: Colors.ink900},
  price: {...Typography['14m'], color: Colors.red500},
  text: {...Typography['14r'], color: Colors.ink900},
  centred: {textAlign: 'center'},
  button: {height: 48, marginTop: 0},
});
