import {settings} from '@/platform/settings';
import {requestLog} from './requestLog';

const log = jest.spyOn(console, 'log').mockImplementation();

const record = {
  url: 'http://a.vn/api/users?otp=1234&page=2',
  method: 'POST',
  params: JSON.stringify({phone: '0900', password: 'hunter2', nested: [{otp: '1234'}]}),
  data: {status: 1, data: {token: 'abc', name: 'Lan'}},
  startTime: 10,
  endTime: 22.35,
  status: 200,
  headers: {Authorization: 'Bearer abc'},
};

it('writes nothing unless the build asks for it', () => {
  requestLog(record);
  expect(log).not.toHaveBeenCalled();
});

it('writes what a developer needs and no secret', () => {
  jest.replaceProperty(settings, 'logRequests', true);
  requestLog(record);
  const written = JSON.stringify(log.mock.calls);
  expect(written).toMatch(/POST request to .*page=2.*@ \d\d:\d\d:\d\d\.\d{3} \(in 12\.35 ms\)/);
  expect(written).toContain('Lan');
  expect(written).not.toMatch(/1234|hunter2|abc/);
});
