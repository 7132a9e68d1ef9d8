/*
 * Signals without data: a receiver must read the current state for itself.
 */
namespace Korvane.Town.MultiPvp;

public readonly record struct UpdateMultiPvpDeckMessage;
public readonly record struct UpdateMultiPvpBadgeMessage;
public readonly record struct UpdateMultiPvpOverviewMessage;
public readonly record struct UpdateMultiPvpNextEntryMessage;
