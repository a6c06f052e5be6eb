/** A browser asks the user itself, when the page begins its call. */
export async function askForCallPermissions(): Promise<void> {}
