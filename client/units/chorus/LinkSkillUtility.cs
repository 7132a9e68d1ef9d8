namespace Korvane.Town.Member.LinkSkill;

public static class LinkSkillUtility
{
    /// <summary>Opens a Harmony, with the level that it has among these.</summary>
    public static void PushDetail(int linkSkillId, IEnumerable<DeckLinkSkill> active) =>
        ViewDirector.Current.Push("TownMemberLinkSkillDetailDialog", new LinkSkillDetailProperties
        {
            LinkSkillId = linkSkillId, ActiveLinkSkillLevel = active.LevelOf(linkSkillId),
        });

    /// <summary>0 for one that is not among them.</summary>
    public static int LevelOf(this IEnumerable<DeckLinkSkill> skills, int linkSkillId) =>
        skills.FirstOrDefault(skill => skill.LinkSkillId == linkSkillId)?.Level ?? 0;

    /// <summary>Lets every Harmony on the screen open its sheet.</summary>
    public static void OpenDetailsOfLinkSkills(this ViewLayer layer, Func<IEnumerable<DeckLinkSkill>> active)
    {
        layer.WhileOnTop<ClickLinkUnitLinkSkillMessage>(TownBroker.Current, message => PushDetail(message.LinkSkillId, active()));
        layer.WhileOnTop<ClickActiveLinkSkillMessage>(
            TownBroker.Current, message => PushDetail(message.Model.DeckLinkSkill.LinkSkillId, active()));
    }
}
