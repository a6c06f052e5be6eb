import {toAddress} from '../files';
import type {MultipartField} from './types';

export async function createForm(fields: MultipartField[]): Promise<FormData> {
  const form = new FormData();
  for (const field of fields) {
    if ('value' in field) {
      form.append(field.name, field.value);
      continue;
    }
    // React Native's own form of a file, which the transport streams from storage. Android sends
    // no part whose type lacks a slash, as that of a video chunk does.
    const type = field.type.includes('/') ? field.type : `video/${field.type}`;
    const file = {uri: toAddress(field.uri), name: field.fileName, type};
    form.append(field.name, file as unknown as Blob);
  }
  return form;
}
