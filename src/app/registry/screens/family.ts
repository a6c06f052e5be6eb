// The screens of children, pregnancy and their assistants.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

/**
 * The computed keys use the value of each id, so renaming a member of Screens without changing its
 * value leaves the keys as they were at run time.
 */
export const familyScreens = {
  [Screens.InfoBaby]: () =>
    import('@/screens/Family/Records/InfoBaby').then(({InfoBaby}) => InfoBaby),
  [Screens.CreateNewChild]: () =>
    import('@/screens/Family/Records/CreateNewChild').then(({CreateNewChild}) => CreateNewChild),
  [Screens.UpdateInfoChild]: () =>
    import('@/screens/Family/Records/UpdateInfoChild').then(({UpdateInfoChild}) => UpdateInfoChild),
  [Screens.PregnantAssistant]: () =>
    import('@/screens/Family/PregnantAssistant/PregnantAssistant').then(
      ({PregnantAssistant}) => PregnantAssistant,
    ),
  [Screens.NewbornAssistant]: () =>
    import('@/screens/Family/NewbornAssistant/NewbornAssistant').then(
      ({NewbornAssistant}) => NewbornAssistant,
    ),
  // The id ends in Datetime, the file and the export in DateTime. Exact case matters for the
  // export: another spelling would not compile.
  [Screens.ModalInputDatetime]: () =>
    import('@/screens/Family/Modals/ModalInputDateTime').then(
      ({ModalInputDateTime}) => ModalInputDateTime,
    ),
  // The id has Info at its end and the component does not; ModalUpdateInfoBaby below is a
  // different modal.
  [Screens.ModalPregnantFirstUpdateInfo]: () =>
    import('@/screens/Family/Modals/ModalPregnantFirstUpdate').then(
      ({ModalPregnantFirstUpdate}) => ModalPregnantFirstUpdate,
    ),
  [Screens.ModalUpdateInfoBaby]: () =>
    import('@/screens/Family/Modals/ModalUpdateInfoBaby').then(
      ({ModalUpdateInfoBaby}) => ModalUpdateInfoBaby,
    ),
  [Screens.ModalInputDueDate]: () =>
    import('@/screens/Family/Modals/ModalInputDueDate').then(
      ({ModalInputDueDate}) => ModalInputDueDate,
    ),
} satisfies ScreenTable;
