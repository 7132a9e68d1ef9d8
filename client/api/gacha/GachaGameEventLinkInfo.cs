/*
 * Reads an event's raid id and type from a gacha link, giving 0 for both when it is disabled.
 */
namespace Korvane.Network.Apis;

/// <summary>The event that a gacha's banner leads to.</summary>
public sealed class GachaGameEventLinkInfo(GachaLinkInfo link)
{
    public bool IsEnabled => link.is_enabled;
    public int RaidId => IsEnabled ? link.menu_id : 0;
    /// <summary>
    /// The type arrives as text: "3" gives the value 3, while text that is no integer gives 0, and
    /// then there is no banner path.
    /// </summary>
    public RaidType RaidType => IsEnabled && int.TryParse(link.param1, out var type) ? (RaidType)type : 0;
    public string? BannerRawAssetsPath => RaidType == 0 ? null : RaidType.GetBannerRawAssetsPath(RaidId);
}
