/*
 * Describes the character inside a UnitPlayerSubUnit: its ids, levels, skills, equipment slots and
 * points.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitCharacter
{
    public int avatar_id;
    public long[] battle_skill_level_ids = [];
    public int breakthrough;
    public int character_id;
    /// <summary>
    /// Held as text, so it has to be parsed before it can be compared as a time.
    /// </summary>
    public string inserted_at = "";
    public bool is_lite_awakened;
    public int lesson_point;
    public int[] passive_skill_ids = [];
    public int star_level;
    public int[] sub_equipment_slots = [];
    public int talent_type;
    public long token_id;
    public int total_battle_point;
    public int total_lesson_point;
    public int unit_id;
    public int unit_level;
    public int unit_type;
}
