import type {BenefitProgress, PracticeCounts} from '@/api/english/records';
import {division} from '@/utils/helpers/display';

/** The bar of a course is full when this many skills are, however many it has. */
const SKILLS_OF_A_COURSE = 3;

/** The part of some practices that is done, from 0 to 1. */
export const shareDone = ({totalPracticeCompleted, totalPractice}: PracticeCounts) =>
  division(totalPracticeCompleted ?? 0, totalPractice ?? 0);

export const totalProgressOf = (benefits: BenefitProgress[]) =>
  benefits.reduce((sum, benefit) => sum + shareDone(benefit), 0) / SKILLS_OF_A_COURSE;
