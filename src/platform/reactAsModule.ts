import React from 'react';

// React has no `__esModule` flag, so each file with `import * as React` would make a copy of it. Dozens of files in
// libraries have that import, and run before anything is drawn.
Object.assign(React, { __esModule: true, default: React });
