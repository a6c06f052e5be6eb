// Never run: the compiler fails here when it begins to accept wrong props.
import {singleScreen} from '../options';
import {Screens} from '../Screens';

// @ts-expect-error This screen reads nothing.
singleScreen(Screens.LogIn, {postId: 1});
// @ts-expect-error The address of the video is missing.
singleScreen(Screens.ModalVideoContextLandscape, {currentTime: 1});
// @ts-expect-error Only posts and comments can be reported.
singleScreen(Screens.Report, {type: 'course'});
