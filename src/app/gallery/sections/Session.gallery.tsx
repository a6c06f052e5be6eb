// What concerns the whole application: the end of a session, and a screen that fails.
import {useState} from 'react';
import {useDispatch} from 'react-redux';
import {ActionButton} from '@/components/elements';
import type {AppDispatch} from '@/store';
import {logOut} from '@/store/app';
import type {Section} from '../section';

function LogOut() {
  const dispatch = useDispatch<AppDispatch>();
  return <ActionButton title="ĐĂNG XUẤT" onPress={() => dispatch(logOut())} />;
}

function Failure() {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) throw new Error('x');
  return <ActionButton title="GÂY LỖI" onPress={() => setHasFailed(true)} />;
}

export const Session: Section = {logOut: LogOut, ErrorFallback: Failure};
