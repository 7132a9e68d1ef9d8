/*
 * Describes a present chance: its expiry as text, its bonus ids and the count remaining.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventPresentChance
{
    public string expire_at = "";
    public bool is_active_bonus;
    public bool is_appearance_present_chance;
    public int present_bonus_group_id;
    public int present_bonus_id;
    public int remaining_count;
}
