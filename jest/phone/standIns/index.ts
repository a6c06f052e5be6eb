// The native side of the phone. Each file stands in for the native half of one library; the
// library's JavaScript runs as it is.
import './engine';
import './display';
import './network';
import './storage';
import './keyboard';
import './system';
import './notifications';
import './audio';
import './video';
import './pictures';
import './photoLibrary';
import './webView';
import './datePicker';
import './alert';
