// How a choice changes the record of filters. No record is changed in place.
import type {Id} from '@/api/records';
import type {AttributeChoice, ProductFilterRecord} from '@/api/shop/catalogueRecords';
import {isNullOrEmpty} from '@/utils/validators';

/** The first key of an update decides: an empty value takes that key out, any other is laid over. */
export function withUpdate(
  record: ProductFilterRecord,
  update: ProductFilterRecord,
): ProductFilterRecord {
  const [key, value] = Object.entries(update)[0] ?? [];
  if (!isNullOrEmpty(value)) return {...record, ...update};
  return Object.fromEntries(Object.entries(record).filter(([name]) => name !== key));
}

type Value = Id | null | undefined;

export const chosenValueOf = (choices: AttributeChoice[], attribute: Value) =>
  choices.find(choice => choice.attribute === attribute)?.attributeValue[0];

/** Chooses a value of an attribute, or takes the choice back when it is the chosen one. */
export function withToggled(
  choices: AttributeChoice[],
  attribute: Value,
  value: Value,
): AttributeChoice[] {
  const others = choices.filter(choice => choice.attribute !== attribute);
  if (isNullOrEmpty(value) || chosenValueOf(choices, attribute) === value) return others;
  const chosen = {attribute, attributeValue: [value]};
  if (others.length === choices.length) return [...choices, chosen];
  return choices.map(choice => (choice.attribute === attribute ? chosen : choice));
}

/** The number of criteria. Each attribute is one. */
export const countOf = ({attributes = [], ...others}: ProductFilterRecord) =>
  Object.keys(others).length + attributes.length;
