/*
 * Hands a ranking event's id to a screen through the property bag.
 */
namespace Korvane;

public sealed class RealRewardProperties : Properties
{
    public int RankingEventId { get => Get<int>("RankingEventIdKey"); set => Set("RankingEventIdKey", value); }
}
