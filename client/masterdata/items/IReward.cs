/*
 * Common shape of a reward; ItemType decides what ItemId refers to.
 */
namespace MasterData;

public interface IReward
{
    ItemType ItemType { get; }
    int ItemId { get; }
    int ItemQuantity { get; }
}
