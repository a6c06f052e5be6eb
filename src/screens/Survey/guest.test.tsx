// A guest on the pages that links open.
import {fireEvent, screen} from '@testing-library/react';
import {CourseGate} from '@/components/course/CourseGate';
import {host} from '@/navigation/fakeHost';
import {leaveSignIn} from '@/navigation/signInAgain';
import {renderScreen} from '@/testing/renderScreen';
import {SurveyExercises} from './Lesson/SurveyExercises';
import {SurveyQuestion} from './Questions/SurveyQuestion';

// Jest lifts these mocks above the imports, so the screens and this test share one fake host. A
// factory may not use imported names, which is why it calls require itself.
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/components/elements/TextMarkDown', () => ({TextMarkDown: () => null}));
jest.mock('@/components/course/CustomerServices', () => ({CustomerServices: () => null}));

const questions = [
  {id: 1, title: 'Lần thứ mấy?', choices: [{id: 4, title: 'Lần đầu'}]},
  {id: 2, title: 'Mẹ thấy sao?'},
];

// Both tests count calls on the shared host, so the counts must start from zero.
beforeEach(() => {
  jest.clearAllMocks();
  leaveSignIn();
});

// One modal and no push: the guest meets the sign-in in place of the form.
it('gets the sign-in before the form that only a user can send', () => {
  renderScreen(<CourseGate gate="dueDate" title="" onSaved={() => {}} />);
  fireEvent.click(screen.getByRole('button', {name: 'Nhập thông tin thai nhi'}));
  expect(host.showModal).toHaveBeenCalledTimes(1);
  expect(host.push).not.toHaveBeenCalled();
});

it('finds what she has entered when she has signed in', async () => {
  const open = () =>
    renderScreen(
      <>
        <SurveyQuestion componentId="survey" exerciseId={3101} questions={questions} />
        <SurveyExercises exerciseId={3102} contentExercise={{content: 'Bài học'}} />
      </>,
    );
  const choice = () => screen.getByRole('radio', {name: 'Lần đầu'});
  const box = () => screen.getByRole('textbox', {name: 'Đặt câu hỏi cho Chuyên gia'});

  const {unmount} = open();
  fireEvent.click(choice());
  fireEvent.change(box(), {target: {value: 'Con nghe được chưa?'}});
  // The second page has the button in capitals. A name given as a string is matched with its case,
  // so it isn't confused with the button of the lesson below.
  fireEvent.click(screen.getByRole('tab', {name: '2'}));
  fireEvent.click(await screen.findByRole('button', {name: 'HOÀN THÀNH'}));
  leaveSignIn();
  fireEvent.click(screen.getByRole('button', {name: 'Hoàn thành'}));
  // One modal for each of the two attempts to hand in.
  expect(host.showModal).toHaveBeenCalledTimes(2);
  // Unmounting drops all component state, so what the second opening shows must have been kept
  // outside the components.
  unmount();

  open();
  expect(choice().getAttribute('aria-checked')).toBe('true');
  expect(await screen.findByDisplayValue('Con nghe được chưa?')).toBe(box());
});
