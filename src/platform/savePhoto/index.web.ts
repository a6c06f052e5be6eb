// A browser has no photo library: the photo goes to its downloads.
const DOWNLOAD_TIME = 60_000;

export async function savePhoto(address: string): Promise<void> {
  const reply = await fetch(address);
  if (!reply.ok) throw new Error('The photo was not found');
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await reply.blob());
  link.download = `${Date.now()}.jpg`;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), DOWNLOAD_TIME);
}
