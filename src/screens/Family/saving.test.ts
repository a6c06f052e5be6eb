import {shownBirthday} from '@/api/family/birthdays';
import type {ChildEdit} from '@/api/family/records';
import {saveChildEdit} from './saving';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

const HOUR = 3600;
const midnight = new Date(2026, 0, 22).getTime() / 1000;

it.each([-11, 0, 11])(
  'shows the same birthday where the service is %d hours ahead, and sends it only when it was changed',
  async hours => {
    const child = {id: 5, info: {birthdate: midnight - hours * HOUR}};
    const shown = shownBirthday(child.info.birthdate);
    expect(shown).toBe('22/01/2026');

    const sent: ChildEdit[] = [];
    const dispatch = jest.fn(({editInfo, callbackSuccess}) => {
      sent.push(editInfo);
      callbackSuccess();
    });
    await saveChildEdit(dispatch as never, child, shown);
    await saveChildEdit(dispatch as never, child, shown, {gender: 1});
    await saveChildEdit(dispatch as never, child, '23/01/2026');
    expect(sent).toEqual([{gender: 1}, {birthday: '23-01-2026'}]);
  },
);
