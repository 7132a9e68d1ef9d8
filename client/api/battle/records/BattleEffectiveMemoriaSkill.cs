/*
 * Gives one memoria skill's id with its awakening count, type and value.
 */
namespace Korvane.Network.Apis;

public sealed partial class BattleEffectiveMemoriaSkill
{
    public int awakening_count;
    public int memoria_skill_id;
    public int type;
    public int value;
}
