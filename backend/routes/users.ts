/*
 * Handles sign-up, profiles and the lists that belong to a user. Sign-up and profile changes share
 * the same email check, and a change of password also needs the current one. Whatever changes or
 * deletes a user, or shows subscriptions, first compares the signed-in user with the id in the
 * address. Display names are worked out again after each profile change.
 */
import type { FastifyInstance } from 'fastify';
import { signedIn } from '../conventions';
import type { Database } from '../database';
import { forbidden, invalid, notFound } from '../errors';
import { type Query, queryText, type Responder, readDocument } from '../jsonApi';
import { activeContests, leaderboardOf } from '../leaderboard';
import { ORIGIN } from '../origin';
import type { User, Values } from '../types';
import { newUser } from '../users';
import { type IdParams, only } from './writable';

/**
 * What a patch may copy onto the user. Password and avatar are missing because they are handled
 * apart, and fullName and name because they follow from the first and last name.
 */
const profileFields = [
  'firstName',
  'lastName',
  'email',
  'phone',
  'bio',
  'city',
  'region',
  'camperType',
  'twitter',
  'instagram',
  'website',
  'newsletter',
];

function checkEmail(db: Database, email: unknown, ownId?: string): void {
  if (!/^\S+@\S+\.\S+$/.test(String(email ?? ''))) throw invalid('Email', 'Email is invalid.');
  const taken = db.users.all().some((user) => user.email === email && user.id !== ownId);
  if (taken) throw invalid('Email', 'Email has already been taken.');
}

/**
 * Both checks come before the assignment, so a refused change leaves the old password in place.
 */
function changePassword(user: User, { currentPassword, password }: Values): void {
  if (currentPassword !== user.password) throw invalid('Current password', 'Current password is invalid.');
  if (String(password).length < 6) {
    throw invalid('Password', 'Password is too short (minimum is 6 characters).');
  }
  user.password = String(password);
}

export function userRoutes(app: FastifyInstance, db: Database, respond: Responder): void {
  const userOf = (id: string): User => {
    const user = db.users.get(id);
    if (!user) throw notFound('camper');
    return user;
  };

  app.post('/users', async (request, reply) => {
    const { fullName, email, password, newsletter } = readDocument(request.body).values;
    if (!String(fullName ?? '').trim()) throw invalid('Full name', "Full name can't be blank.");
    checkEmail(db, email);
    if (String(password ?? '').length < 6) {
      throw invalid('Password', 'Password is too short (minimum is 6 characters).');
    }
    // Everything has been checked by now, so a refused sign-up stores nothing.
    const user = newUser(db, {
      fullName: String(fullName),
      email: String(email),
      password: String(password),
      newsletter: Boolean(newsletter),
    });
    db.users.put(user);
    return reply.code(201).send(respond.one(request, user));
  });

  app.get('/users', async (request) => {
    // A missing or empty slug lists all users; an unknown one gives an empty list and not an
    // error.
    const slug = queryText(request.query as Query, 'filter[slug]');
    return respond.many(
      request,
      db.users.where((user) => !slug || user.slug === slug),
    );
  });

  app.get<IdParams>('/users/:id', async (request) => respond.one(request, userOf(request.params.id)));

  app.patch<IdParams>('/users/:id', async (request) => {
    const user = userOf(request.params.id);
    if (signedIn(request).id !== user.id) throw forbidden();
    const { values } = readDocument(request.body);
    if (values.password) changePassword(user, values);
    const changes = only(values, profileFields);
    // An email is checked only when the request holds one, and before anything is copied onto the
    // user.
    if ('email' in changes) checkEmail(db, changes.email, user.id);
    Object.assign(user, changes);
    // This must follow the assignment, so that a patch with only one of the names is joined with
    // the stored other one.
    user.fullName = `${user.firstName} ${user.lastName}`.trim();
    // "Ann" and "Lee" give "Ann L."; without a last name it is just "Ann".
    user.name = user.lastName ? `${user.firstName} ${user.lastName[0]}.` : user.firstName;
    const avatar = values.avatar as { id?: string } | null | undefined;
    // The id is used as a path within the file storage. A request without an avatar, or with null,
    // keeps the old picture.
    if (avatar?.id) user.avatarUrl = `${ORIGIN}/storage/files/${avatar.id}`;
    return respond.one(request, user);
  });

  app.delete<IdParams>('/users/:id', async (request, reply) => {
    // The id is compared before any lookup, so an unknown id is refused just like that of another
    // user.
    if (signedIn(request).id !== request.params.id) throw forbidden();
    db.users.delete(request.params.id);
    return reply.code(204).send();
  });

  app.get<IdParams>('/users/:id/subscriptions', async (request) => {
    if (signedIn(request).id !== request.params.id) throw forbidden();
    const own = db
      .other('subscriptions')
      .all()
      .filter((row) => row.userId === request.params.id);
    return respond.many(request, own);
  });

  app.get<IdParams>('/users/:id/contests', async (request) => {
    // A contest counts as joined when the leaderboard holds a position for this user.
    const joined = activeContests(db).filter(
      (contest) => leaderboardOf(db, contest.id, request.params.id)?.userPosition,
    );
    return respond.many(request, joined, 200);
  });
}
