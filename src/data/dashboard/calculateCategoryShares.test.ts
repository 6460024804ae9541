/*
 * Checks the category shares with small rows whose results can be worked out by hand: conversion,
 * filtering by type, order and empty input.
 */
import type { Transaction } from '@/core/types/transaction'
import { createSampleTransaction } from '@/test/samples'
import { calculateCategoryShares } from './calculateCategoryShares'

jest.spyOn(console, 'log').mockImplementation(() => {})

const rates = new Map([
  ['USD', 1],
  ['VND', 25_000],
])

/**
 * Category and amount together form the first argument, so the two `play` rows differ in it.
 */
const row = (category: string, amount: number, changes: Partial<Transaction> = {}) =>
  createSampleTransaction(category + amount, { category, amount, ...changes })

test('calculates the share of each category in the expenses, in the main currency', () => {
  const story = calculateCategoryShares(
    [
      row('play', 1, { currency: 'USD' }),
      row('give', 10_000, { currency: 'XYZ' }),
      row('necessities', 50_000),
      row('play', 25_000),
      row('active-income', 9_000_000, { type: 'INCOME' }),
    ],
    'EXPENSE',
    'VND',
    rates,
  )
  // 1 USD becomes 25,000 VND, so `play` has 50,000, as does `necessities`. `give` has no rate and
  // counts as 0, so it is left out, and the income row is skipped. `toEqual` also checks the
  // order: `play` appears first in the rows.
  expect(story).toEqual({
    total: { amount: 100_000 },
    amountPercentsByCategory: [
      { category: 'play', percent: 50 },
      { category: 'necessities', percent: 50 },
    ],
  })
})

test('includes amounts in the main currency when there are no exchange rates yet', () => {
  const rows = [row('necessities', 500)]
  expect(calculateCategoryShares(rows, 'EXPENSE', 'VND', new Map()).total.amount).toBe(500)
  expect(calculateCategoryShares([], 'INCOME', 'VND', new Map()).amountPercentsByCategory).toEqual(
    [],
  )
})
