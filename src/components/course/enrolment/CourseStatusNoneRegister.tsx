/*
 * Draws a registration button and opens the registration page in response to a press. Without
 * permission to offer or a usable link it draws nothing and logs no impression.
 */
import type {StyleProp, ViewStyle} from 'react-native';
import type {Id} from '@/api/records';
import {PressableScale} from '@/components/elements/PressableScale';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {isLink} from '@/utils/validators';
import {mayOffer, type OfferPlace, openRegistration, useOfferImpression} from './offer';
import {RegisterLabel, type RegisterLabelProps} from './RegisterLabel';

/**
 * Whatever the component does not take out by name is gathered in `page` and goes to both the
 * impression log and the opened screen, so a prop added here travels there too.
 */
type CourseStatusNoneRegisterProps = OfferPlace &
  RegisterLabelProps & {
    urlLandingPage?: string | null;
    postId?: Id | null;
    vemaloProductId?: number | null;
    containerStyle?: StyleProp<ViewStyle>;
    enableLogImpression?: boolean;
  };

/** The button that leads to the page on which a course is tried or ordered. */
export function CourseStatusNoneRegister({
  title,
  description,
  urlLandingPage,
  containerStyle,
  enableLogImpression,
  ...page
}: CourseStatusNoneRegisterProps) {
  const isShown = mayOffer() && isLink(urlLandingPage);
  useOfferImpression(isShown && enableLogImpression, page);
  // The hooks run before the early return, as their order must not change between renders.
  const press = usePressDebounce(() =>
    openRegistration('Đăng ký khoá học', {...page, uri: urlLandingPage ?? ''}),
  );
  if (!isShown) return null;
  return (
    <PressableScale onPress={() => press()} style={containerStyle}>
      <RegisterLabel title={title} description={description} />
    </PressableScale>
  );
}
