// React Native Web has no `hitSlop`. Instead, an invisible element behind the content takes the taps beside it.
const style = document.createElement('style');
style.textContent =
  '[data-reach]::before{content:"";position:absolute;z-index:-1;top:50%;left:50%;width:max(100%,44px);height:max(100%,44px);transform:translate(-50%,-50%)}';
// Added after the first frame, because nobody taps before that.
requestAnimationFrame(() => setTimeout(() => document.head.append(style)));

const reach = { dataSet: { reach: '' } };

export const useTouchReach = (): object => reach;
