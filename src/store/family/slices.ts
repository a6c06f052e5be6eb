// The pregnancy, the children, and what the assistants know about both.
import {createReducer} from '@reduxjs/toolkit';
import {
  type Child,
  type Pregnancy,
  purgeUserAssistant,
  setDefaultPersistAssistant,
  UPDATE_USER_ASSISTANT,
  type UpdateUserAssistant,
} from './actions';

type UserAssistant = {
  children: Child[];
  pregnant: Pregnancy;
  posts: unknown[];
  displayablePostIds: number[];
};

const nobody: UserAssistant = {children: [], pregnant: {}, posts: [], displayablePostIds: []};

const youngestFirst = (children: unknown): Child[] =>
  Array.isArray(children)
    ? [...children].sort((a, b) => (b.info?.birthdate ?? 0) - (a.info?.birthdate ?? 0))
    : [];

export const userAssistant = createReducer(nobody, builder => {
  builder
    .addCase(UPDATE_USER_ASSISTANT, (state, action: UpdateUserAssistant) => ({
      ...state,
      pregnant: action.pregnant ?? {},
      children: youngestFirst(action.children),
    }))
    .addCase(purgeUserAssistant, () => nobody);
});

type AssistantData = Record<string, unknown>;

const emptyPregnantAssistant = () => ({
  isLoading: false,
  dueDate: '',
  data: {} as AssistantData,
  lastSync: Date.now(),
  knowledge: [] as unknown[],
});

export const pregnantAssistant = createReducer(emptyPregnantAssistant, builder => {
  builder
    .addCase(setDefaultPersistAssistant, state => ({
      ...emptyPregnantAssistant(),
      data: {...state.data, dueDate: ''},
    }))
    .addCase(purgeUserAssistant, emptyPregnantAssistant);
});

const emptyNewBornAssistant = () => ({
  isLoading: false,
  data: {} as AssistantData,
  knowledge: [] as unknown[],
  lastSync: Date.now(),
});

export const newBornAssistant = createReducer(emptyNewBornAssistant, builder => {
  builder.addCase(purgeUserAssistant, emptyNewBornAssistant);
});

// The topics are the same for everybody and outlive a logout.
export const pregnantAssistantTopics = createReducer<unknown[]>([], () => {});
export const newbornAssistantTopics = createReducer<unknown[]>([], () => {});
