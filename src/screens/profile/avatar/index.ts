export { Avatar as default } from './Avatar';
export { CampgroundAvatar } from './CampgroundAvatar';
export { UserAvatar } from './UserAvatar';
export { UserReviewAvatar } from './UserReviewAvatar';
