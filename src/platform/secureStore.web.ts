// A browser has no secure store: the page's own storage is as safe as it gets.
export { getItem as getSecret, removeItem as removeSecret, setItem as setSecret } from './keyValueStore';
