/*
 * Holds raw rank progress, where a current_condition_id of 0 means that nothing is unlocked yet.
 */
namespace Korvane.Network.Apis;

public sealed partial class CharacterPlayerCharacterRank
{
    public int character_id;
    public int character_rank_id;
    public int current_condition_id;
    public int max_star_level;
    public int weapon_type;
}
