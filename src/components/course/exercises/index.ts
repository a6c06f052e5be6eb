// What questions of exercises are made of. Few people meet one: screens load this folder late.
export {CommentaryExercise, type CommentaryExerciseProps} from './CommentaryExercise';
export {ContextComponent} from './ContextComponent';
export {ContextText} from './ContextText';
export {MultiChoiceImage} from './MultiChoiceImage';
export {MultiChoiceText} from './MultiChoiceText';
export {WordList} from './WordList';
