// The pregnancy, the children, and what the assistants know about both.
import {createReducer} from '@reduxjs/toolkit';
import type {
  BabyInfo,
  ChildRecord,
  NewbornTopic,
  PregnancyInfo,
  PregnancyTopic,
} from '@/api/family/records';
import type {PostRecord} from '@/api/posts/records';
import {listOf} from '@/api/records';
import {getToday} from '@/session/today';
import {fits} from '@/utils/fits';
import {weeksPregnant} from '@/utils/pregnancy';
import type {RootState} from '../reducer';
import {
  dateOfBirthSet,
  deletePregnancyInfo,
  editInfoBabySuccess,
  getDailyPracticePregnancySuccess,
  getInfoPregnantError,
  getInfoPregnantSuccess,
  getListChildSuccess,
  getListTopicSuccess,
  getTopicPregnantError,
  getTopicPregnantSuccess,
  purgeUserAssistant,
  removeChildSuccess,
  saveInfoBaby,
  saveNewbornKnowledge,
  savePregnancyKnowledge,
  setDefaultPersistAssistant,
  setPregnancyDueDate,
  updateUserAssistant,
} from './actions';

/** The shape of a pregnancy. Its date is taken apart as a text. */
export const PREGNANCY = {dueDate: ''};

/** What the service says of a pregnancy, unless no screen could show it. */
const pregnancyOf = (sent: PregnancyInfo | null | undefined): PregnancyInfo =>
  sent && fits(sent, PREGNANCY) ? sent : {};

/**
 * Serves both as the first state and as what a purge returns to.
 */
const nobody = {
  /** The youngest first. */
  children: [] as ChildRecord[],
  /** An empty record while there is none. */
  pregnant: {} as PregnancyInfo,
  posts: [] as unknown[],
  displayablePostIds: [] as number[],
};

/**
 * The filter makes a new array, so sorting it changes neither the state nor the answer. A child
 * without a birthdate counts as 0 and so comes after those with a positive one; equal dates keep
 * their order. Birthdates 100, none and 200 come out as 200, 100, none.
 */
export const youngestFirst = <Child extends ChildRecord>(
  children?: readonly (Child | undefined)[] | null,
): Child[] =>
  listOf(children)
    .filter(child => child != null)
    .sort((a, b) => (b.info?.birthdate ?? 0) - (a.info?.birthdate ?? 0));

export const userAssistant = createReducer(nobody, builder => {
  // The toolkit demands the cases before the matchers. Creators made by withFields go through
  // match, which also gives the reducer the type of their fields.
  builder
    .addCase(purgeUserAssistant, () => nobody)
    .addCase(setPregnancyDueDate.success, (state, {payload}) => {
      // Merges, so fields that the service leaves out survive. A payload that doesn't fit adds
      // nothing.
      state.pregnant = {...state.pregnant, ...pregnancyOf(payload)};
    })
    .addCase(deletePregnancyInfo.success, state => {
      state.pregnant = {};
    })
    .addCase(getDailyPracticePregnancySuccess, (state, {payload}) => {
      // The daily answer may be null or lack the pregnancy; then the stored record stays as it
      // was.
      state.pregnant = {...state.pregnant, ...pregnancyOf(payload?.pregnancyInfo)};
    })
    .addMatcher(updateUserAssistant.match, (state, {children, pregnant}) => {
      state.children = youngestFirst(children);
      // Replaces instead of merging: this is the full record, and old fields must not shine
      // through.
      state.pregnant = pregnancyOf(pregnant);
    })
    .addMatcher(getInfoPregnantSuccess.match, (state, {pregnant}) => {
      state.pregnant = pregnancyOf(pregnant);
    })
    .addMatcher(getListChildSuccess.match, (state, {children}) => {
      state.children = youngestFirst(children);
    })
    .addMatcher(removeChildSuccess.match, (state, {babyId}) => {
      // The order would survive the filter anyway; the call keeps the rule that children are
      // stored through youngestFirst.
      state.children = youngestFirst(state.children.filter(({id}) => id !== babyId));
    })
    .addMatcher(editInfoBabySuccess.match, (state, {children}) => {
      // Drops absent records and those without an id, which could not be matched with a stored
      // child.
      const edited = children.filter(child => child?.id);
      // Takes out the old versions of the edited children, so that no id occurs twice. With 1 and
      // 2 stored and 1 and 3 edited, just 2 is left here.
      const others = state.children.filter(({id}) => !edited.some(child => child?.id === id));
      state.children = youngestFirst([...edited, ...others]);
    });
});

/** The state with these changes, and with the time of the change. */
const synced = <State>(state: State, changes: Partial<State>) => ({
  ...state,
  ...changes,
  lastSync: Date.now(),
});

/**
 * Builds a new record for each call, so lastSync is the moment of the reset and not that of
 * loading the module.
 */
const unreadAssistant = <Data>(data: Data) => ({
  isLoading: true,
  data,
  knowledge: [] as PostRecord[],
  lastSync: Date.now(),
});

/** `dueDate` is the date last picked in the assistant, as "DD/MM/YYYY". */
const unreadPregnancy = () => ({...unreadAssistant<PregnancyInfo>({}), dueDate: ''});

/**
 * Given as a function, the first state is built when it is needed, with the time of that moment.
 */
export const pregnantAssistant = createReducer(unreadPregnancy, builder => {
  // The default keeps the data, so {week: 9, dueDate: '01-01-2030'} becomes {week: 9, dueDate:
  // ''}, while the knowledge and the picked date are cleared. A purge keeps nothing and also ends
  // the loading, since it starts no read. The picked date and the data's own due date are separate
  // fields, and a new record from the service replaces just the latter.
  builder
    .addCase(setDefaultPersistAssistant, state => ({
      ...unreadPregnancy(),
      data: {...state.data, dueDate: ''},
    }))
    .addCase(purgeUserAssistant, () => ({...unreadPregnancy(), isLoading: false}))
    .addCase(getInfoPregnantError, state => synced(state, {isLoading: false}))
    .addMatcher(getInfoPregnantSuccess.match, (state, {pregnant}) =>
      synced(state, {isLoading: false, data: pregnancyOf(pregnant)}),
    )
    .addMatcher(dateOfBirthSet.match, (state, {date}) =>
      synced(state, {isLoading: false, dueDate: date}),
    )
    .addMatcher(savePregnancyKnowledge.match, (state, {knowledge}) => synced(state, {knowledge}));
});

const unreadBaby = () => unreadAssistant<BabyInfo>({});

/**
 * Data and knowledge arrive in separate actions, and each leaves the other in place.
 */
export const newBornAssistant = createReducer(unreadBaby, builder => {
  builder
    .addCase(purgeUserAssistant, () => ({...unreadBaby(), isLoading: false}))
    .addMatcher(saveInfoBaby.match, (state, {data}) => synced(state, {data}))
    .addMatcher(saveNewbornKnowledge.match, (state, {knowledge}) => synced(state, {knowledge}));
});

// The topics are the same for everybody and outlive a logout.
export const pregnantAssistantTopics = createReducer(
  {isLoading: true, data: [] as PregnancyTopic[]},
  builder => {
    // A failed read ends the loading but keeps the topics that were there before.
    builder
      .addCase(getTopicPregnantError, state => ({...state, isLoading: false}))
      .addMatcher(getTopicPregnantSuccess.match, (_state, {data}) => ({isLoading: false, data}));
  },
);

/**
 * The first state is a function here because it holds a time, unlike that of the pregnancy topics.
 */
export const newbornAssistantTopics = createReducer(
  () => ({isLoading: true, data: [] as NewbornTopic[], lastSync: Date.now()}),
  builder => {
    builder.addMatcher(getListTopicSuccess.match, (state, {data}) => synced(state, {data}));
  },
);

export const selectChildren = (state: RootState) => state.userAssistant.children;
/**
 * Relies on the reducer sorting the children whenever it stores them. The result is undefined when
 * there are none.
 */
export const selectYoungestChild = (state: RootState) => state.userAssistant.children[0];
/**
 * Gives an empty record, not null, when there is no pregnancy, so test a field rather than the
 * record.
 */
export const selectPregnancy = (state: RootState) => state.userAssistant.pregnant;

/** Her week today: the record's own is that of the day on which it was read. */
export function selectPregnancyWeek(state: RootState): number | undefined {
  // Without a due date there is nothing to count from, so the week is undefined and not 0, which
  // would be a real week.
  const {dueDate} = selectPregnancy(state);
  return dueDate ? weeksPregnant(dueDate, getToday()) : undefined;
}
