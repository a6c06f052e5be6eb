/*
 * Gathers the domains for learning points, the wheel, community points and their coupons into one
 * list.
 */
import type {Domain} from '../../service';
import {addCommunityPoints} from './communityPoints';
import {addRewardCoupons} from './coupons';
import {addLearningPoints} from './learningPoints';
import {addWheel} from './wheel';

export const loyaltyDomains: Domain[] = [
  addLearningPoints,
  addWheel,
  addCommunityPoints,
  addRewardCoupons,
];
