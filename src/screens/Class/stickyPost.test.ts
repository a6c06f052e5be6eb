import {aPost} from '@/testing/builders';
import {nameOf, opensAsVideo, previewOf} from './stickyPost';

const images = [{url: 'small', full_url: 'full'}];

it.each([
  [
    'the picture of a video before a photo',
    {images, videos: [{previewUrl: 'still'}]},
    {picture: 'still'},
  ],
  [
    'no photo for a video without a picture',
    {images, videos: [{url: 'clip'}]},
    {picture: undefined},
  ],
  [
    'the texts of an article',
    {editMode: 2, title: 'a', seoTitle: 'b', shortDescription: 'c'},
    {title: 'b', text: 'c'},
  ],
  [
    'a mention as a name',
    {title: 'none', content: 'Hỏi @[Lan]:user(2)'},
    {title: '', text: expect.stringMatching(/^Hỏi @?Lan$/)},
  ],
  ['the label of a student', {user: {id: 1, type: 5}}, {userLabel: 'Học viên'}],
  ['no label for a well-known member', {user: {id: 1, type: 1}}, {userLabel: undefined}],
])('shows %s', (_, fields, preview) => {
  expect(previewOf(aPost(fields))).toMatchObject(preview);
});

it('names a post without a title by its text', () => {
  expect(nameOf(aPost({title: 'none', content: 'Bé sốt'}))).toBe('Bé sốt');
});

it.each([
  [[], false],
  [[{url: 'https://www.youtube.com/watch?v=1'}], false],
  [[{url: 'https://clips.example/1.mp4'}], true],
])('opens a post with the videos %j in the feed of videos: %s', (videos, isVideo) => {
  expect(opensAsVideo(aPost({videos}))).toBe(isVideo);
});
