// The products looked at on this device, whoever was signed in.
import {createReducer} from '@reduxjs/toolkit';

export type ViewedProduct = {id: number; name?: string; image?: string; price?: number};

export const productBrowsingHistory = createReducer<ViewedProduct[]>([], () => {});
