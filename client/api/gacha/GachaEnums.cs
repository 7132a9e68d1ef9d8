/*
 * Gives names to the numbers that gacha records carry for types, effects, links and resets.
 */
namespace Korvane.Network.Apis;

public enum GachaType
{
    /// <summary>
    /// Numbers run on from 1, so shared_box_gacha is 7; inserting a member earlier would shift
    /// those after it.
    /// </summary>
    switching_gacha = 1, stepup_gacha, rankup_gacha, duplication_gacha, group_links_gacha, limited_gacha, shared_box_gacha,
}

public enum GachaBackgroundDisplayType { none, image, video, effect_3d }
public enum GachaAppealEffectType { normal = 1, rare, epic }
public enum GachaLinkType { shop = 1, exchange, game_event }
public enum ResetConditionType { pickup = 1, all }
