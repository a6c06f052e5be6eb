// Texts in which people, topics, products and places are mentioned: how they are shown and written.
// Screens import the files themselves: this one would bring all of them to the first screen.
export {Editor, type EditorHandle} from './Editor';
export * from './editorUtils';
export {EU as default} from './editorUtils';
export {Mentions} from './Mentions';
export {findMentions, readableText, type TextTag} from './markup';
export {openMention} from './openMention';
