// Sample props for the screens of exercises and tests.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

/**
 * Supplies exercise, test and purchase screens with props whose figures add up. The shared result
 * has 7 correct, 2 wrong and 1 empty, which makes the stated 10 questions; change one count and
 * the total must follow. Ids in `exerciseContainerInfo` are strings ('9', '901'), although
 * `Exercises` takes the same course and unit as numbers. The lead modal's sale price, 499000, is
 * also the price in the order modal.
 */
export const exercisesSamples = {
  [Screens.MultipleResourceLayout]: {exerciseId: 5201, exerciseType: 1, courseId: 52},
  [Screens.MultiplePracticeLayout]: {lessonId: 7101, courseId: 71, courseType: 5},
  [Screens.ModalSubmitTest]: {},
  [Screens.ModalStopTest]: {},
  [Screens.Exercises]: {
    level: 'unit',
    levelName: 'Tuần đầu tiên ở nhà',
    exerciseType: 1,
    courseId: 9,
    unitId: 901,
    courseStatus: 2,
  },
  [Screens.ResultTest]: {
    exerciseLogId: 9001,
    exerciseId: 951,
    exerciseType: 2,
    resultName: 'Kiểm tra: Tuần đầu tiên ở nhà',
  },
  [Screens.ShareCourse]: {
    shareType: 'test_result',
    shareData: {amountCorrect: 7, amountWrong: 2, amountEmpty: 1, amountQuestion: 10},
    exerciseContainerInfo: {lessonId: '0', unitId: '901', courseId: '9'},
  },
  [Screens.ModalSubmitLead]: {
    saleInfo: {productId: 141, originalPrice: 699_000, salePrice: 499_000, gift: []},
    courseId: 41,
    courseStatus: 1,
    numberOfDayLeft: 3,
  },
  [Screens.CourseActivateSuccess]: {},
  [Screens.ModalOrderSuccess]: {
    courseName: 'Giáo dục sớm 0-1 tuổi',
    courseImage: '{origin}/pictures/tile/baby-light+baby-bottle.webp',
    price: 499_000,
    name: 'Nguyễn Thu Hà',
    phone: '0912345678',
    address: '12 Nguyễn Trãi, Thanh Xuân, Hà Nội',
  },
} satisfies SampleTable;
