/*
 * Keeps the raw breeding state; the cool-down end stays text until BreedCoolDownEndAt parses it.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitPlayerBreedSubUnit
{
    public int breed_level;
    public string breeded_cooldown_end_at = "";
    public int breeded_count;
    public int id;
    public int passive_skill_acquired_number_by_breed;
}
