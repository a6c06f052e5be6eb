/*
 * Shows the contexts and the answers of course questions with sample data. The exercise components
 * are lazy, each picked from the same dynamic import, so they have to be rendered inside the page
 * wrapper, which holds the Suspense boundary. A helper turns a context record into a sample
 * component, and the choice samples keep the selected index themselves.
 */
import {type ComponentType, lazy, type ReactNode, Suspense, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {FlashCard, QuestionContext} from '@/api/exercises/records';
import {CONTEXT_TYPE} from '@/config/constants/practices';
import {settings} from '@/platform/settings';
import {Colors} from '@/theme';
import {photos, texts} from '../postSamples';
import type {Section} from '../section';

/**
 * Adds no slash of its own, so the host root has to end with one.
 */
const clip = (file: string) => `${settings.apiHostRoot}clips/${file}`;

/**
 * Only a type: it disappears when the code is built and does not load the kit.
 */
type Kit = typeof import('@/components/course/exercises');

/** Imported at once, the kit would come along with the first screen of the application. */
const late = <Props,>(pick: (kit: Kit) => ComponentType<Props>) =>
  lazy(async () => ({default: pick(await import('@/components/course/exercises'))}));
/**
 * The lazy components are made once, outside any render. Made inside one, each would be a new
 * component type every time and would lose its state. Though all five call the import, the module
 * is loaded once and shared.
 */
const ContextComponent = late(kit => kit.ContextComponent);
const ContextText = late(kit => kit.ContextText);
const MultiChoiceImage = late(kit => kit.MultiChoiceImage);
const MultiChoiceText = late(kit => kit.MultiChoiceText);
const WordList = late(kit => kit.WordList);

/** Questions reach from edge to edge. */
const Page = ({children}: {children: ReactNode}) => (
  <View style={styles.page}>
    <Suspense>{children}</Suspense>
  </View>
);

/**
 * Returns a component rather than an element, because that is what a section holds. The outer call
 * runs once while the module loads. With null as the context, the problem is all there is to show.
 */
const context =
  (context: QuestionContext | null, problem = 'Nghe, nhìn rồi trả lời.') =>
  () => (
    <Page>
      <ContextComponent problem={problem} context={context} />
    </Page>
  );

const text: QuestionContext = {type: CONTEXT_TYPE.text, content: texts.long};
const image: QuestionContext = {type: CONTEXT_TYPE.image, content: photos.wide};
const video: QuestionContext = {type: CONTEXT_TYPE.video, content: clip('bath.mp4')};
const audio: QuestionContext = {type: CONTEXT_TYPE.audio, content: clip('market.mp3')};
const card = (content: FlashCard): QuestionContext => ({type: CONTEXT_TYPE.flashCard, content});
/**
 * Spread into two cards, which add a picture with meanings or a video to the same word.
 */
const carrot = {term: 'carrot', phonetic: '/ˈkærət/', audio: clip('carrot.mp3')};

/**
 * The sample with several contexts holds a list within its list, between a text and a picture; its
 * name tells what to expect of it.
 */
export const QuestionContexts: Section = {
  'A text': context(text),
  'A text in full': () => (
    <Page>
      <ContextText content={texts.long} scrollable={false} />
    </Page>
  ),
  'A picture': context(image),
  'A video': context(video),
  'A sound': context(audio),
  'A sound that is gone': context({type: CONTEXT_TYPE.audio, content: clip('missing.mp3')}),
  'A word with a picture': context(
    card({...carrot, image: photos.squares[0], meaningShort: 'củ cà rốt', meaningLong: 'Rau củ'}),
  ),
  'A word with a video': context(card({...carrot, video: clip('cooking.mp4')})),
  'A word alone': context(card({term: 'otorhinolaryngologist'})),
  'Several, without a list among them': context({
    type: CONTEXT_TYPE.multiple,
    content: [text, {type: CONTEXT_TYPE.multiple, content: [video]}, image],
  }),
  'Nothing but the problem': context(null),
};

/**
 * The second answer is long enough to wrap. There are three because the picture question takes
 * three photos and shares the selected index with this one.
 */
const answers = [
  'Ngày 1',
  'Một câu trả lời dài mà mẹ vẫn đọc được hết trên màn hình nhỏ',
  'Ngày 3',
];

function Choices({answerHasShow = false}) {
  // -1 means that nothing is chosen yet. Where the answers are shown, the first one counts as
  // chosen from the start.
  const [indexChoice, onSelectAnswer] = useState(answerHasShow ? 0 : -1);
  // Both questions get the same index and setter, so choosing in one selects the same position in
  // the other. When shown, the choice is 0 for both: the texts have 1 as the right answer, a miss,
  // and the pictures 0, a hit.
  const choice = {indexChoice, onSelectAnswer, answerHasShow};
  return (
    <Page>
      <MultiChoiceText {...choice} choices={answers} indexRightAnswer={answerHasShow ? 1 : -1} />
      <MultiChoiceImage
        {...choice}
        choices={photos.squares.slice(0, 3)}
        indexRightAnswer={answerHasShow ? 0 : -1}
      />
    </Page>
  );
}

/**
 * "the" stands at positions 0 and 3, so the word alone does not tell which tile is meant.
 */
const words = ['the', 'cat', 'and', 'the', 'dog', 'are', 'sleeping', 'under', 'my', 'bed'];

/**
 * The log of the last sample is the first four words joined by spaces. Whoever changes the words
 * has to change the log with them.
 */
export const QuestionAnswers: Section = {
  'To choose from': () => <Choices />,
  'Shown: a missed one, and a right one': () => <Choices answerHasShow />,
  'Words to put in order': () => (
    <Page>
      <WordList words={words} />
    </Page>
  ),
  'The right order': () => (
    <Page>
      <WordList words={words.slice(0, 4)} log="the cat and the" />
    </Page>
  ),
};

/**
 * Cancels the gallery's padding of 16 on both sides.
 */
const styles = StyleSheet.create({
  page: {marginHorizontal: -16, backgroundColor: Colors.white500},
});
