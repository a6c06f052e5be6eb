// A story that can be read, and listened to.
import type {Reading} from '../domains/practice/data/lectures';
import {pictureUrl} from '../records';
import {html, page} from './layout';

export const narratedStoryPage = ({name, icons, text}: Reading, origin: string) =>
  page({
    title: name,
    // The application's two buttons float over the top of the page.
    body: html`<style>body{padding-top:64px}audio{width:100%;margin:16px 0}</style>
      <img src="${pictureUrl(origin, icons, 'wide')}" width="1080" height="720" alt="">
      <audio controls preload="metadata" src="${origin}/clips/story.mp3"></audio>
      ${text
        .replaceAll('**', '')
        .split('\n\n')
        .map(paragraph => html`<p>${paragraph}</p>`)}`,
  });
