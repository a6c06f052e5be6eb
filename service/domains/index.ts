import type {Domain} from '../service';
import {authDomains} from './auth';
import {cartDomains} from './cart';
import {chatDomains} from './chat';
import {classesDomains} from './classes';
import {commonDomains} from './common';
import {composerDomains} from './composer';
import {coursesDomains} from './courses';
import {englishDomains} from './english';
import {exercisesDomains} from './exercises';
import {familyDomains} from './family';
import {feedDomains} from './feed';
import {loyaltyDomains} from './loyalty';
import {postsDomains} from './posts';
import {practiceDomains} from './practice';
import {productsDomains} from './products';
import {profilesDomains} from './profiles';
import {searchDomains} from './search';
import {shopDomains} from './shop';
import {surveyDomains} from './survey';

/** Every domain of the service, area by area. */
export const domains: Domain[] = [
  ...authDomains,
  ...composerDomains,
  ...cartDomains,
  ...chatDomains,
  ...classesDomains,
  ...coursesDomains,
  ...englishDomains,
  ...exercisesDomains,
  ...familyDomains,
  ...feedDomains,
  ...commonDomains,
  ...loyaltyDomains,
  ...postsDomains,
  ...practiceDomains,
  ...productsDomains,
  ...profilesDomains,
  ...searchDomains,
  ...shopDomains,
  ...surveyDomains,
];
