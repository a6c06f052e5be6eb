// What questions of exercises are made of. Few people meet one: screens load this folder late.
export {AnimatedRecording} from './AnimatedRecording';
export {CommentaryExercise, type CommentaryExerciseProps} from './CommentaryExercise';
export {ContextAudio} from './ContextAudio';
export {ContextComplex} from './ContextComplex';
export {ContextComponent} from './ContextComponent';
export {ContextFlashCard} from './ContextFlashCard';
export {ContextImage} from './ContextImage';
export {ContextText} from './ContextText';
export {MultiChoiceImage} from './MultiChoiceImage';
export {MultiChoiceText} from './MultiChoiceText';
export {WordList} from './WordList';
