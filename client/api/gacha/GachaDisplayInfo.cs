/*
 * Tells the screens how to show a gacha: foreground, background and the limit on pickup images.
 */
namespace Korvane.Network.Apis;

public interface IGachaDisplayInfo
{
    bool IsForeground { get; }
    int ForegroundId { get; }
    GachaBackgroundDisplayType BackgroundType { get; }
    int BackgroundId { get; }
    int MaxPickupImageNumber { get; }
}

public partial class GachaDisplayInfo : IGachaDisplayInfo
{
    public bool IsForeground => is_foreground_displayed;
    public int ForegroundId => foreground_id;
    /// <summary>
    /// A plain cast: a number that the enum does not list passes through as an unnamed value,
    /// without an error.
    /// </summary>
    public GachaBackgroundDisplayType BackgroundType => (GachaBackgroundDisplayType)background_display_type;
    public int BackgroundId => background_id;
    public int MaxPickupImageNumber => pickup_maximum_number;
}
