import type {Domain} from '../service';
import {authDomains} from './auth';
import {coursesDomains} from './courses';
import {exercisesDomains} from './exercises';
import {familyDomains} from './family';
import {feedDomains} from './feed';
import {groundDomains} from './ground';
import {postsDomains} from './posts';
import {practiceDomains} from './practice';
import {profilesDomains} from './profiles';
import {shopDomains} from './shop';

/** Every domain of the service, area by area. */
export const domains: Domain[] = [
  ...authDomains,
  ...coursesDomains,
  ...exercisesDomains,
  ...familyDomains,
  ...feedDomains,
  ...groundDomains,
  ...postsDomains,
  ...practiceDomains,
  ...profilesDomains,
  ...shopDomains,
];
