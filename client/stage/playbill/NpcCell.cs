/*
 * Shows an opponent's profile and its skills in execution order, with a message in their place
 * when it has none.
 */
namespace Korvane.Town.Produce;

public sealed class NpcCell : Component
{
    public CommonUnitProfile unitProfile = null!;
    [Below] public List<BattleSkillInfo> skillInfoList = [];
    public Node emptyMessageObject = null!;

    public void Setup(ProduceNpcData npc)
    {
        unitProfile.Setup(npc);
        var skills = MasterDataManager.Current.NpcUnitSkill.Where(row => row.NpcId == npc.Id).OrderBy(row => row.ExecuteOrder).ToList();
        // The slots set the limit: of three slots, two skills leave the third hidden, and a fourth
        // skill is not shown.
        foreach (var (index, info) in skillInfoList.Index())
        {
            info.Node.SetActive(index < skills.Count);
            if (index < skills.Count)
                info.Setup(skills[index].BattleSkillId);
        }
        emptyMessageObject.SetActive(skills.Count == 0);
    }
}
