import React from 'react';

// React doesn't say that it is a module, so every file that imports all of it would have a copy made. Dozens of the
// libraries' files do, before anything is drawn.
Object.assign(React, { __esModule: true, default: React });
