import type {Domain} from '../../service';
import {addNewReviews} from './newReviews';
import {addRatings} from './ratings';

export const productsDomains: Domain[] = [addNewReviews, addRatings];
