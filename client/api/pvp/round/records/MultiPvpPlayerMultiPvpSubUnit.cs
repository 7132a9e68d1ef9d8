/*
 * Describes one sub unit of a player by its id, avatar, talent type, awakening flags and battle
 * points.
 */
namespace Korvane.Network.Apis;

public sealed partial class MultiPvpPlayerMultiPvpSubUnit
{
    public int avatar_id;
    public bool is_awaken;
    public bool is_lite_awakened;
    public long player_sub_unit_id;
    public int talent_type;
    public int total_battle_point;
}
