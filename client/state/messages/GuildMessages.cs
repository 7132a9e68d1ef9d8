/*
 * Carries guild events to subscribers: a join brings its response, a leave brings nothing, and
 * flower stand messages bring the stand concerned.
 */
namespace Pellox.Common.Messages;

/// <summary>On the Town's broker.</summary>
public readonly record struct GuildJoinResponseMessage(GuildJoinResponse Response);
public readonly record struct GuildLeaveResponseMessage;

public readonly record struct AddFlowerStandMessage(FlowerStandEntity FlowerStand);
public readonly record struct UpdateFlowerStandMessage(FlowerStandEntity FlowerStand);
