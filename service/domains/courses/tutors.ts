// Consultations with doctors, which are booked on web pages.
import {bookingPage, schedulePage} from '../../pages/booking';
import type {Domain} from '../../service';
import {PAID_SESSION} from '../shop/data/products';

export const addTutors: Domain = ({api}) => {
  // Query values arrive as strings, so any non-empty `enableSession`, even "0" or "false", gives
  // the page the id of the paid session. Left out or empty, it gives undefined.
  api.get<{Querystring: {enableSession?: string}}>(
    '/edu/tutors/bookSchedule',
    async ({query}, reply) =>
      reply.type('text/html').send(bookingPage(query.enableSession ? PAID_SESSION.id : undefined)),
  );
  api.get('/edu/tutors/doctorSchedule', async (_request, reply) =>
    reply.type('text/html').send(schedulePage()),
  );
};
