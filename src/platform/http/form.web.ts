import {readBlob} from '../files/blobs';
import type {MultipartField} from './types';

export async function createForm(fields: MultipartField[]): Promise<FormData> {
  const form = new FormData();
  for (const field of fields) {
    if ('value' in field) form.append(field.name, field.value);
    else {
      const content = await readBlob(field.uri);
      form.append(field.name, new Blob([content], {type: field.type}), field.fileName);
    }
  }
  return form;
}
