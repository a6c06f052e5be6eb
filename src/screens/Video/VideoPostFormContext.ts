import {createContext} from 'react';

/** Where the video feed stands: in some places students' questions may be answered. */
export const VideoPostFormContext = createContext({isValidLocationToAnswerStudentQuestion: false});
