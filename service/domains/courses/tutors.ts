// Consultations with doctors, which are booked on web pages.
import {bookingPage, schedulePage} from '../../pages/booking';
import type {Domain} from '../../service';
import {PAID_SESSION} from '../shop/data/products';

export const addTutors: Domain = ({api}) => {
  api.get('/edu/tutors/bookSchedule', async (_request, reply) =>
    reply.type('text/html').send(bookingPage(PAID_SESSION.id)),
  );
  api.get('/edu/tutors/doctorSchedule', async (_request, reply) =>
    reply.type('text/html').send(schedulePage()),
  );
};
