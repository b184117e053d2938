// React Native Web knows no `hitSlop`. Here something that isn't seen lies behind the content, and counts as a part of it.
const style = document.createElement('style');
style.textContent =
  '[data-reach]::before{content:"";position:absolute;z-index:-1;top:50%;left:50%;width:max(100%,44px);height:max(100%,44px);transform:translate(-50%,-50%)}';
// No thumb comes before the first frame.
requestAnimationFrame(() => setTimeout(() => document.head.append(style)));

const reach = { dataSet: { reach: '' } };

export const useTouchReach = (): object => reach;
