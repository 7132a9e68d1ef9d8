/*
 * Announces changes in the battle modes; the raid boss message alone brings its model along.
 */
namespace Pellox.Common.Messages;

public readonly record struct UpdatePvpEntity;
public readonly record struct AddChallengeCountMessage;
public readonly record struct UpdateRaidBossEventModelMessage(RaidBossEventModel Model);
public readonly record struct UpdatedElementalEventDeckMessage;
