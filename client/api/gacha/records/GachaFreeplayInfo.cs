/*
 * Tells how many free plays remain and when the next opens.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaFreeplayInfo
{
    public int advertisement_reward_id;
    public string next_playable_at = "";
    public int remaining_count;
}
