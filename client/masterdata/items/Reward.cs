/*
 * Carries an item and its quantity as a value compared by content.
 */
namespace MasterData;

public sealed record Reward(ItemType ItemType, int ItemId, int ItemQuantity) : IReward;
