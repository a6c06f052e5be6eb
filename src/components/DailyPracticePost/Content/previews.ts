// What is left of a paid text for those who may not read all of it.
import type {ArticleBlock} from '@/api/practice/records';
import type {Sent} from '@/api/records';
import {firstOf} from '@/utils/texts';

type Block = Sent<ArticleBlock>;

const TEXT = 1;
const ARTICLE_PREVIEW = 600;

export const isText = ({type}: Block) => type === TEXT;

export const textOfArticle = (blocks: Block[]) =>
  blocks
    .filter(isText)
    .map(({content}) => `${content ?? ''}\n`)
    .join('');

export const beginningOf = (text: string, length: number) => `${firstOf(String(text), length)}...`;

export const articlePreview = (blocks: Block[]) =>
  beginningOf(textOfArticle(blocks), ARTICLE_PREVIEW);

export const storyPreview = (text: string) => beginningOf(text, Math.floor(text.length / 2));
