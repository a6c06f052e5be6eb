// Asks for what speaking needs of the device, and tells the user what is missing.
import {showAlert} from '@/platform/alert';
import {open} from '@/platform/opener';
import {openSettings} from '@/platform/permissions';
import {VoiceRecognizer} from '@/platform/voiceRecognizer';
import {Storage} from '@/session/Storage';
import {Constants} from '@/theme';
import {VoiceRecognizerService} from './VoiceRecognizerService';

const TITLE = 'Thông báo!';
const RECOGNITION_SERVICE = 'com.google.android.googlequicksearchbox';
const ITS_STORE_PAGE = `https://play.google.com/store/apps/details?id=${RECOGNITION_SERVICE}`;

const leadToSettings = (message: string) =>
  showAlert({title: TITLE, message, buttons: [{text: 'Cho phép truy cập', onPress: openSettings}]});

async function checkMicrophonesPermission() {
  if (await VoiceRecognizer.isMicrophoneAllowed()) return;
  leadToSettings('Vui lòng cho phép truy cập microphone để tiếp tục sử dụng tính năng!');
}

export async function requestMicrophonesPermission() {
  await VoiceRecognizer.askForMicrophone();
  await checkMicrophonesPermission();
}

export async function requestIOSSpeechRecognitionPermission() {
  if (await VoiceRecognizer.askForRecognition()) return;
  leadToSettings('Vui lòng cho phép truy cập Nhận dạng lời nói để tiếp tục sử dụng tính năng!');
}

export async function checkRecognitionServicesAvailable() {
  const services = await VoiceRecognizerService.getSpeechRecognitionServices();
  if (!services || services.includes(RECOGNITION_SERVICE)) return;
  showAlert({
    title: TITLE,
    message:
      'Thiết bị của bạn chưa được cài đặt dịch vụ nhận dạng giọng nói từ Google.\nVui lòng cài đặt để tiếp tục sử dụng!',
    buttons: [
      {text: 'Bỏ qua'},
      {text: 'Cài đặt', onPress: () => open(ITS_STORE_PAGE).catch(() => {})},
    ],
  });
}

export function requestPermission() {
  requestMicrophonesPermission().catch(() => {});
  if (Constants.isAndroid) checkRecognitionServicesAvailable().catch(() => {});
  else if (Storage.speechModuleConfigs?.iosSpeechModule === 'local') {
    requestIOSSpeechRecognitionPermission().catch(() => {});
  }
}
