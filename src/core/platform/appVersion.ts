/*
 * Prefers the version of the installed app over the build's value.
 */
import { nativeApplicationVersion } from 'expo-application'
import { getConfigValue } from './buildConfig'

export const appVersion = nativeApplicationVersion ?? getConfigValue('VERSION')
