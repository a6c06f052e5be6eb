// The props of the screens of the post composer.
import type {
  CreatePostPayload,
  EditorTopic,
  ParentTopic,
  PostAttachment,
  PostExtraData,
} from '@/api/composer/records';
import type {PostRecord} from '@/api/posts/records';
import type {Id} from '@/api/records';
import type {Screens} from '../Screens';

export type ComposerParams = {
  [Screens.Post]: {
    /** A question opens on the experts' tab. */
    contentType?: number;
    /** After posting the user is back on the opener, not on the home tab. */
    disableBackToTabRootAfterSubmitPost?: boolean;
    /** These three go with the post only when all are given. */
    questionableId?: Id | null;
    questionableType?: string | null;
    extraData?: PostExtraData | null;
    onStartUploadCallback?: (post: CreatePostPayload) => void;
    /** Is not called for a video that is uploaded in the background. */
    onSubmitPostCallback?: (ok: boolean, post?: PostRecord) => void;
    /** Openers say where they stand. The editor reads none of it. */
    groupId?: Id;
    group?: object;
    topic?: object;
  };
  [Screens.PostSearchTopics]: {
    data?: ParentTopic[];
    oldSelectOptions?: EditorTopic[];
    onSelectOptions?: (topics: EditorTopic[]) => void;
  };
  [Screens.PostAddProduct]: {
    attachment?: Partial<PostAttachment>;
    onSelectProduct?: (attachment: PostAttachment) => void;
  };
  [Screens.PostSelectContentType]: {
    /** 0 while none is chosen. */
    selectedContentType?: number;
    onSelectContentType?: (contentType: number) => void;
  };
  [Screens.Picker]: {
    listOptions?: {key: string; name: string; color?: string}[];
    /** Is handed back with the chosen key. */
    image?: unknown;
    onModalSelected?: (key: string, image: unknown) => void;
  };
};
