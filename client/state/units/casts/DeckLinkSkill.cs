namespace Pellox.Network.Models;

/// <summary>A skill that a deck's link units lend it.</summary>
public sealed class DeckLinkSkill(LinkSkillLevelData linkSkillLevel)
{
    public int LinkSkillId => linkSkillLevel.LinkSkillId;
    public int Level => linkSkillLevel.Level;
    public int MaxLevel => LevelsOf(LinkSkillId).Max(row => row.Level);
    public string Name => linkSkillLevel.LinkSkill?.Name ?? "";
    public string Description => linkSkillLevel.LinkSkill?.Text ?? "";
    public MemoriaSkillData? MemoriaSkill => linkSkillLevel.MemoriaSkill;
    public int ThumbnailId => linkSkillLevel.LinkSkill?.ThumbnailId ?? 0;

    public static IEnumerable<LinkSkillSubUnitData> GrantedBy(SubUnitAvatarData? avatar) =>
        avatar is null ? [] : MasterDataManager.Current.LinkSkillSubUnit.Where(row => row.IsSkillEnabled(avatar));

    /// <summary>The levels of units that grant the same skill add up, and the highest level that the sum reaches is active.</summary>
    public static DeckLinkSkill[] ActiveFor(IEnumerable<SubUnitAvatarData?> linkAvatars) =>
    [
        .. linkAvatars
            .SelectMany(GrantedBy)
            .GroupBy(grant => grant.LinkSkillId, grant => grant.Level)
            .Select(levels => LevelsOf(levels.Key).Where(row => row.Level <= levels.Sum()).MaxBy(row => row.Level))
            .OfType<LinkSkillLevelData>()
            .Select(level => new DeckLinkSkill(level)),
    ];

    static LinkSkillLevelData[] LevelsOf(int linkSkillId) =>
        MasterDataManager.Current.LinkSkillLevel.AllWith(row => row.LinkSkillId, linkSkillId);
}
