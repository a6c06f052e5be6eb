type ShareContent = {title?: string; message?: string; url?: string; subject?: string};

/** Opens the system's share sheet; rejects when there is none or it fails. */
export type Share = (content: ShareContent) => Promise<void>;
