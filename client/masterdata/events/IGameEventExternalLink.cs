/*
 * Gives the link ids of an event's screens one shape and tells, by comparing each with its "no
 * link" value, whether a link is set. The checks extend the interface, so they see an event's
 * interface members, including the empty default for the reward page and values that a class
 * implements explicitly.
 */
namespace MasterData;

/// <summary>Where an event's screens link to. 0 and the empty text mean no link.</summary>
public interface IGameEventExternalLink
{
    int ShopMenuId { get; }
    int GachaMenuId { get; }
    string EventDescInformationId { get; }
    string RewardInformationId => "";
    int LimitedGachaId { get; }
}

public interface IRankingEventExternalLink : IGameEventExternalLink
{
    int RankingShopMenuId { get; }
}

public static class IGameEventExternalLinkExtensions
{
    public const int InvalidId = 0;

    public static bool HasShopMenuId(this IGameEventExternalLink self) => self.ShopMenuId != InvalidId;

    public static bool HasGachaMenuId(this IGameEventExternalLink self) => self.GachaMenuId != InvalidId;

    public static bool HasLimitedGachaId(this IGameEventExternalLink self) => self.LimitedGachaId != InvalidId;

    public static bool HasEventDescInformationId(this IGameEventExternalLink self) => self.EventDescInformationId != "";

    public static bool HasRewardInformationId(this IGameEventExternalLink self) => self.RewardInformationId != "";
}
