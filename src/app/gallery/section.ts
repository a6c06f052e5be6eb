import type {ComponentType} from 'react';

/** One page of the gallery: small components by the name of what each shows. */
export type Section = Record<string, ComponentType>;
