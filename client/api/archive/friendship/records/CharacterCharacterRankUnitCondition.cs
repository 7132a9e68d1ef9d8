/*
 * Carries one value with its numeric condition type and sub unit id.
 */
namespace Korvane.Network.Apis;

public sealed partial class CharacterCharacterRankUnitCondition
{
    public int character_rank_condition_type;
    public int sub_unit_id;
    public int value;
}
