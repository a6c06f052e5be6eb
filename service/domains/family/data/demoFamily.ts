// The family of the account that the service knows from the start.
import dayjs from 'dayjs';

const GIRL = 2;

/** She is twelve weeks pregnant, and her daughter is eleven months old. */
export const demoFamily = () => ({
  dueDate: dayjs().add(193, 'day').format('DD-MM-YYYY'),
  babies: [{id: 11, birthdate: dayjs().subtract(338, 'day').startOf('day').unix(), gender: GIRL}],
});
