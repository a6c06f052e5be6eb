import {replaceEqualDeep} from '@tanstack/react-query';

/** Compares what is in them. */
export const isSame = (one: unknown, other: unknown) => replaceEqualDeep(one, other) === one;
