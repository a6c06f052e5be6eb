// A browser gives an application no folders: the files that it makes itself live in memory.
const written = new Map<string, Blob>();

export const writeBlob = (path: string, content: Blob): void => void written.set(path, content);

export const hasBlob = (path: string): boolean => written.has(path);

export function deleteBlobs(folder: string): void {
  for (const path of written.keys()) if (path.startsWith(folder)) written.delete(path);
}

/** The content of a file made here, or of one that the user picked; rejects when there is none. */
export async function readBlob(path: string): Promise<Blob> {
  const own = written.get(path);
  if (own) return own;
  const reply = await fetch(path);
  if (!reply.ok) throw new Error('No such file');
  return reply.blob();
}
