// The last page of a school lesson: something to do together, and a song to do it by.
import type {Lesson} from '../domains/courses/data/units';
import {pictureUrl} from '../records';
import {html, page} from './layout';

export const lessonSummaryPage = ({title, icons}: Lesson, origin: string, reader = 'Mẹ') =>
  page({
    title: `Cùng con ôn lại: ${title}`,
    body: html`<style>audio{width:100%;margin:16px 0}</style>
      <img src="${pictureUrl(origin, icons, 'cover')}" width="1080" height="540" alt="">
      <audio controls preload="metadata" src="${origin}/clips/lullaby.mp3"></audio>
      <p>${reader} ơi, hãy bật nhạc và để con giảng lại bài vừa học bằng đồ vật trong nhà.</p>
      <p>Con nói được bằng lời của mình nghĩa là con đã hiểu. Năm phút mỗi tối là đủ.</p>`,
    // The application sends this when the learner turns the page; Android sends it to the document.
    script: `for (const target of [window, document]) target.addEventListener('message', ({data}) => {
      if (data === 'webviewunload') document.querySelector('audio').pause();
    });`,
  });
