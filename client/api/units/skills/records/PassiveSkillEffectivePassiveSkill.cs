/*
 * Supplies the id that the master-data lookups search by.
 */
namespace Korvane.Network.Apis;

public sealed partial class PassiveSkillEffectivePassiveSkill
{
    public int id;
    public bool is_active;
}
