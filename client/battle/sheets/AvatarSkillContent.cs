/*
 * Fills a fixed set of skill cells and the detail below them once per unit, on the first refresh
 * after Setup; later refreshes change nothing here.
 */
namespace Korvane.Town.Battle;

/// <summary>A unit's songs, and the one that it sings on bowing out.</summary>
public sealed class AvatarSkillContent : AvatarStatusContentBase
{
    public ScrollArea scrollRect = null!;
    public List<MemberSkillCell> memberSkillCells = [];
    public DeadUnitSkillDetail deadUnitSkillDetail = null!;

    protected override void OnRefresh(bool isFirst)
    {
        if (!isFirst)
            return;
        // With three skills, cells 0 to 2 are filled and the rest hidden. Skills beyond the last
        // cell are not shown.
        foreach (var (index, cell) in memberSkillCells.Index())
        {
            cell.Node.SetActive(index < Avatar.BattleSkills.Length);
            if (cell.Node.ActiveSelf)
                cell.Setup(new MemberSkillCellModel(Avatar.BattleSkills[index], skillGroupId: 0));
        }
        var lastWord = new DeadUnitSkillDetailModel(Avatar.UserInfo.avatar_id, Avatar.UserInfo.breakthrough_count);
        deadUnitSkillDetail.Setup(lastWord);
        stateEmpty.SetActive(Avatar.BattleSkills is [] && !lastWord.HasBattleSkill);
        scrollRect.Position = default;
    }
}
