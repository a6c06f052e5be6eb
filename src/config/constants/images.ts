// Pictures that go by a key. They are apart from the other tables, which also load outside a bundle.
import type {ImageSourcePropType} from 'react-native';

/**
 * Returns the table unchanged; the work is in the types. `Key` is inferred from the literal, so
 * reading a key that the table lacks fails to compile, while each picture is held to
 * `ImageSourcePropType`.
 */
const pictures = <Key extends string>(table: Record<Key, ImageSourcePropType>) => table;

/**
 * Metro resolves `require` paths while it bundles, so each path has to be a literal string; one
 * put together from a key at run time could not be resolved. A new picture therefore needs a line
 * of its own.
 */
export const LIST_IC_LOGIN = pictures({
  iconUserDefault: require('@assets/icons/app/ic_default_user.webp'),
  iconApple: require('@assets/icons/log_in/ic_apple.webp'),
  iconFacebook: require('@assets/icons/log_in/ic_facebook.webp'),
  iconGoogle: require('@assets/icons/log_in/ic_white_google.webp'),
});

export const LIST_ICON_ASSISTANT = pictures({
  avatar_assistant: require('@assets/icons/assistant/avatar_assistant.webp'),
  img_box_assistant_text: require('@assets/icons/assistant/img_box_assistant_text.webp'),
  imgBack_alert: require('@assets/icons/assistant/imgBack_alert.webp'),
  item_day: require('@assets/icons/assistant/item_day.webp'),
});

export const CUSTOMER_FEED_BACK_IMAGE = pictures({
  ic_happy_active: require('@assets/imgs/ecommerce/ic_happy_active.webp'),
  ic_happy_inactive: require('@assets/imgs/ecommerce/ic_happy_inactive.webp'),
  ic_unhappy_active: require('@assets/imgs/ecommerce/ic_unhappy_active.webp'),
  ic_unhappy_inactive: require('@assets/imgs/ecommerce/ic_unhappy_inactive.webp'),
});

export const TYPE_IC_SALE = pictures({
  ic_red: require('@assets/icons/shopping/type_ic_sale/red.webp'),
  ic_yellow: require('@assets/icons/shopping/type_ic_sale/yellow.webp'),
  ic_blue: require('@assets/icons/shopping/type_ic_sale/blue.webp'),
});
