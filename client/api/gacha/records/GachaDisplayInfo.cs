/*
 * Carries display settings for one gacha, with a flag that governs showing the foreground.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaDisplayInfo
{
    public int background_display_type;
    public int background_id;
    public int foreground_id;
    public bool is_foreground_displayed;
    public int pickup_maximum_number;
}
