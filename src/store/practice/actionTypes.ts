// The type texts of the practice actions.
const typesOf = <Name extends string>(prefix: string, name: Name) =>
  ({
    [name]: `${prefix}/${name}`,
    [`${name}_SUCCESS`]: `${prefix}/${name}_SUCCESS`,
    [`${name}_ERROR`]: `${prefix}/${name}_ERROR`,
  }) as Record<Name | `${Name}_SUCCESS` | `${Name}_ERROR`, string>;

/**
 * Each `typesOf` adds three keys: GET_COURSE_FOLDER_ERROR, for one, holds
 * 'PRACTICE/GET_COURSE_FOLDER_ERROR'. The prefix isn't part of the key, so the same name under
 * both prefixes would keep only the later texts. The last type has no success or error beside it.
 */
export const types = {
  ...typesOf('PREGNANT_PRACTICE', 'SET_COMPLETE_PRACTICE'),
  ...typesOf('PREGNANT_PRACTICE', 'GET_PRACTICE_EXERCISE_CONTENT'),
  ...typesOf('PREGNANT_PRACTICE', 'GET_PREGNANCY_PRACTICE_STATISTIC'),
  ...typesOf('PREGNANT_PRACTICE', 'GET_PREGNANCY_PRACTICE_LESSON'),
  ...typesOf('PREGNANT_PRACTICE', 'GET_LIST_DAILY_LESSON'),
  ...typesOf('PREGNANT_PRACTICE', 'GET_ASSISTANT_COMMUNITY'),
  ...typesOf('PRACTICE', 'GET_SUGGESTS_PRACTICE'),
  ...typesOf('PRACTICE', 'GET_COURSE_FOLDER'),
  GET_DAILY_ASSISTANT_COMMUNITY: 'PREGNANT_PRACTICE/GET_DAILY_ASSISTANT_COMMUNITY',
};
