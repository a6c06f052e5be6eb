// Sample props for the screens of children, pregnancy and their assistants.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

export const familySamples = {
  [Screens.InfoBaby]: {},
  [Screens.CreateNewChild]: {},
  [Screens.UpdateInfoChild]: {dataChild: {id: 11, gender: 2, info: {birthdate: 1768953600}}},
  [Screens.PregnantAssistant]: {},
  [Screens.NewbornAssistant]: {},
  [Screens.ModalInputDatetime]: {},
  [Screens.ModalPregnantFirstUpdateInfo]: {},
  [Screens.ModalUpdateInfoBaby]: {},
  [Screens.ModalInputDueDate]: {},
} satisfies SampleTable;
