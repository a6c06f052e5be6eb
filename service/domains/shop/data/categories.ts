// The tree of categories. An id tells its place: department 1 has shelf 12, which has kind 123.
import {departments} from './departments';

export type Category = {id: number; name: string; icon: string; children: Category[]};

export const childId = (parentId: number, index: number) => parentId * 10 + index + 1;

/** The courses stand in a department of their own, which has no lower levels. */
export const COURSES: Category = {id: 9, name: 'Khoá học', icon: 'graduation-cap', children: []};

export const categoryTree: Category[] = [
  ...departments.map(({name, icon, shelves}, departmentIndex) => {
    const id = childId(0, departmentIndex);
    const children = shelves.map(({name, kinds}, shelfIndex) => ({
      id: childId(id, shelfIndex),
      name,
      icon: kinds[0]?.[1] ?? icon,
      children: kinds.map(([name, icon], kindIndex) => ({
        id: childId(childId(id, shelfIndex), kindIndex),
        name,
        icon,
        children: [],
      })),
    }));
    return {id, name, icon, children};
  }),
  COURSES,
];

const withDescendants = (category: Category): Category[] => [
  category,
  ...category.children.flatMap(withDescendants),
];

/** The categories of all levels. */
export const categories = categoryTree.flatMap(withDescendants);

export const findCategory = (id: unknown) => categories.find(one => one.id === Number(id));

/** Whether a category is the given one or lies below it. */
export const liesIn = ({id}: {id: number}, ancestorId: number) =>
  String(id).startsWith(String(ancestorId));

export const departmentIdOf = ({id}: {id: number}) => Number(String(id)[0]);
