/*
 * Describes one sub unit with its character, equipment and upgrade avatar ids.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressUnitInitializeResponseSubUnits
{
    public int character_id;
    public bool is_character_rank_up;
    public int[] player_equipment_ids = [];
    public int unit_id;
    public int upgrade_avatar_id;
}
