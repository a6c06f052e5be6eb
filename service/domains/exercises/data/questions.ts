// How questions are written down. "{origin}" in an address stands for the service's own.
import type {Shape} from '../../../pictures';
import {pictureUrl} from '../../../records';

/** How a question is answered. */
const KIND = {choice: 1, order: 2, speaking: 3, pictureChoice: 4, writing: 5};

/** What comes with a question. The first four can explain its answer too. */
type Material = {type: number; content: unknown};

export type Question = {
  id: number;
  type: number;
  problem: string;
  context: Material | null;
  formatSolution: {answer: string; [field: string]: unknown};
};

/** A question before it gets its id. */
type Draft = Omit<Question, 'id'>;

type Extras = {context?: Material; why?: Material[]};

export const pictureOf = (icons: string, shape: Shape = 'wide') =>
  pictureUrl('{origin}', icons, shape);
export const clipOf = (file: string) => `{origin}/clips/${file}`;

export const text = (content: string): Material => ({type: 1, content});
export const image = (icons: string): Material => ({type: 2, content: pictureOf(icons, 'cover')});
export const video = (file: string): Material => ({type: 3, content: clipOf(file)});
export const audio = (file: string): Material => ({type: 4, content: clipOf(file)});
export const several = (...content: Material[]): Material => ({type: 5, content});
export const card = (content: Record<string, string>): Material => ({type: 6, content});

const draft = (
  type: number,
  problem: string,
  solution: Question['formatSolution'],
  {context, why}: Extras = {},
): Draft => ({
  type,
  problem,
  context: context ?? null,
  formatSolution: {...solution, explanation: why},
});

/** The right choice is marked with a leading "*". */
export function choice(problem: string, marked: string[], extras?: Extras) {
  const choices = marked.map(one => one.replace(/^\*/, ''));
  const answer = choices[marked.findIndex(one => one.startsWith('*'))] ?? '';
  return draft(KIND.choice, problem, {choices, answer}, extras);
}

export function pictureChoice(problem: string, icons: string[], right: string, extras?: Extras) {
  const solution = {choices: icons.map(icon => pictureOf(icon)), answer: pictureOf(right)};
  return draft(KIND.pictureChoice, problem, solution, extras);
}

/** The words are offered in the order of the alphabet, backwards. */
export function order(problem: string, answer: string, extras?: Extras) {
  const words = answer.split(' ').sort((a, b) => b.localeCompare(a));
  return draft(KIND.order, problem, {words, answer}, extras);
}

export const writing = (problem: string, answer: string, extras?: Extras) =>
  draft(KIND.writing, problem, {answer}, extras);

export const speaking = (problem: string, answer: string, extras?: Extras, guide?: object) =>
  draft(KIND.speaking, problem, {answer, ...guide}, extras);

/** The id of a question is that of its course times 1000, and a number. */
export const numbered = (firstId: number, drafts: Draft[]): Question[] =>
  drafts.map((question, index) => ({id: firstId + index, ...question}));
