/*
 * Checks the pure rules of the filter panel by tables: merging an update, toggling attributes and
 * moving a slider end.
 */
import type {AttributeChoice} from '@/api/shop/catalogueRecords';
import {countOf, withToggled, withUpdate} from './filterRecord';
import {withEndAt} from './RangeSlider';

// The record is frozen, so a change made in place would throw.
it.each([
  ['lays a choice over the record', {star: 4}, {categoryId: 12, star: 4}],
  ['takes out a key that is cleared', {categoryId: null}, {}],
  ['goes by the first key alone', {categoryId: 0, star: 4}, {}],
  ['keeps no empty list', {attributes: []}, {categoryId: 12}],
])('%s', (_, update, record) => {
  expect(withUpdate(Object.freeze({categoryId: 12}), update)).toStrictEqual(record);
});

// A new value keeps its attribute's place; one taken back and chosen again goes to the end.
it.each([
  ['A1 B1 A2', 'A2 B1'],
  ['A1 B1 A1 A1', 'B1 A1'],
  ['A1 A1', ''],
])('keeps the order of attributes after the taps %s', (taps, chosen) => {
  const attributes = taps
    .split(' ')
    .reduce<AttributeChoice[]>((choices, [group, value]) => withToggled(choices, group, value), []);
  expect(attributes.map(one => `${one.attribute}${one.attributeValue}`).join(' ')).toBe(chosen);
  expect(countOf({star: 4, attributes})).toBe(1 + attributes.length);
});

// The upper bound of 94000 lies off the steps on purpose: the last row must reach it exactly.
it.each([
  ['from', 34000, {from: 30000, to: 50000}],
  ['from', 90000, {from: 50000, to: 50000}],
  ['from', -90000, {from: 10000, to: 50000}],
  ['to', 999000, {from: 20000, to: 94000}],
] as const)('moves the thumb "%s" towards %i', (end, value, range) => {
  const scale = {bounds: {from: 10000, to: 94000}, step: 10000};
  expect(withEndAt({from: 20000, to: 50000}, end, value, scale)).toEqual(range);
});
