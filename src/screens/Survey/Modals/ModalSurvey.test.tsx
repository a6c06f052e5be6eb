import {act, fireEvent} from '@testing-library/react';
import {type ComponentProps, createRef} from 'react';
import {getSurvey} from '@/api/survey/requests';
import {handleDeeplinkNavigation} from '@/navigation/routing/handleDeeplinkNavigation';
import {logEvent} from '@/platform/analytics';
import {anAnswer} from '@/testing/builders';
import {renderScreen} from '@/testing/renderScreen';
import {ModalSurvey, type ModalSurveyHandle} from './ModalSurvey';

jest.mock('@/api/survey/requests');
jest.mock('@/navigation/routing/handleDeeplinkNavigation');
jest.mock('@/platform/analytics');

beforeEach(() => jest.clearAllMocks());

function show(props: Omit<ComponentProps<typeof ModalSurvey>, 'ref'>) {
  const modal = createRef<ModalSurveyHandle>();
  return {modal, ...renderScreen(<ModalSurvey ref={modal} {...props} />)};
}

it.each([
  ['modalGift', false, /^Mẹ hãy hoàn thành khảo sát/, 'TIẾP TỤC'],
  ['modalGame', true, /^Mẹ đã xuất sắc/, 'TIẾP TỤC'],
  ['modalGame', false, /^Bác sĩ đã phân tích xong/, 'NHẬN KẾT QUẢ'],
  ['modalAnswer', true, /^Bác sĩ đã phân tích xong/, 'NHẬN KẾT QUẢ'],
] as const)('shows %s, passed: %s, once it is toggled', (modalType, passed, text, button) => {
  const onDone = jest.fn();
  const {modal, queryByText, getByText} = show({modalType, onDone});
  expect(queryByText(text)).toBeNull();
  act(() => modal.current?.toggleModalVisibility(passed));
  getByText(text);
  fireEvent.click(getByText(button));
  expect(onDone).toHaveBeenCalledTimes(1);
});

it.each([
  ['https://zalo.me/0900000001', true],
  ['zalo://conversation?phone=0900000001', true],
  ['sms:9029?body=DK', false],
  ['', false],
])('follows the link "%s" of the doctor: %s', async (link, isFollowed) => {
  jest.mocked(getSurvey).mockResolvedValue(anAnswer({exercise: {id: 9, type: 4}, content: {link}}));
  const {modal, getByText} = show({modalType: 'modalZalo'});
  await act(async () => modal.current?.showModalZalo(9));
  fireEvent.click(getByText('KẾT NỐI BÁC SĨ'));

  expect(jest.mocked(handleDeeplinkNavigation).mock.calls).toEqual(isFollowed ? [[link]] : []);
  expect(jest.mocked(logEvent).mock.calls).toEqual([
    ['assignment_view', {id: '9', type: '4'}],
    ['assignment_submit', {id: '9', type: '4'}],
  ]);
});
