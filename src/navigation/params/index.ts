// What each screen reads from whoever opens it, in one file for each area. The operations that open
// a screen check against this map.
import type {RegisteredId, ScreenId} from '../Screens';
import type {AuthParams} from './auth';
import type {CartParams} from './cart';
import type {ChatParams} from './chat';
import type {ClassesParams} from './classes';
import type {CommonParams} from './common';
import type {ComposerParams} from './composer';
import type {CoursesParams} from './courses';
import type {EnglishParams} from './english';
import type {ExercisesParams} from './exercises';
import type {FamilyParams} from './family';
import type {FeedParams} from './feed';
import type {LoyaltyParams} from './loyalty';
import type {PostsParams} from './posts';
import type {PracticeParams} from './practice';
import type {ProductsParams} from './products';
import type {ProfilesParams} from './profiles';
import type {SearchParams} from './search';
import type {ShopParams} from './shop';
import type {SurveyParams} from './survey';

export type {SharedPosition, Traits} from './shared';

type ScreenParams = AuthParams &
  CartParams &
  ChatParams &
  ClassesParams &
  CommonParams &
  ComposerParams &
  CoursesParams &
  EnglishParams &
  ExercisesParams &
  FamilyParams &
  FeedParams &
  LoyaltyParams &
  PostsParams &
  PracticeParams &
  ProductsParams &
  ProfilesParams &
  SearchParams &
  ShopParams &
  SurveyParams;

/** The parameters of one screen, as its openers give them. */
export type ParamsOf<Screen extends ScreenId> = Screen extends RegisteredId
  ? ScreenParams[Screen]
  : never;

/** The props of one screen's component. */
export type ScreenProps<Screen extends ScreenId> = ParamsOf<Screen> & {
  componentId: string;
  screenName?: string;
};
