// Which hints of the English practices this device has shown.
import {createReducer} from '@reduxjs/toolkit';

export const toolTip = createReducer<Record<string, boolean>>({}, () => {});
