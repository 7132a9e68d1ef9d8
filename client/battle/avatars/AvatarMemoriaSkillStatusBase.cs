/*
 * Bonuses drawn from memoria skill rows, shown through the same base as other states. They count
 * as infinite, so IsValid holds although their remaining action count stays 0. The bonus
 * performer's version replaces the row's name with a localized one, while the link skill version
 * keeps it.
 */
namespace Korvane.Town.Battle;

/// <summary>A bonus that lasts for the whole battle.</summary>
public abstract class AvatarMemoriaSkillStatusBase(int memoriaSkillId) : AvatarStatusBase
{
    public MemoriaSkillData? MemoriaSkillData =>
        field ??= MasterDataManager.Current.MemoriaSkill.FirstOrDefaultWithErrorLog(memoriaSkillId);

    public override string Name => MemoriaSkillData?.Name ?? "";
    public override string Description => MemoriaSkillData?.DescriptionLong ?? "";
    public override bool IsInfiniteEffect => true;
}

/// <summary>What a bonus performer brings to an event.</summary>
public sealed class AvatarBonusStatus(int memoriaSkillId, int avatarId) : AvatarMemoriaSkillStatusBase(memoriaSkillId)
{
    public AvatarThumbnailModel? ThumbnailModel { get; } =
        MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(avatarId) is { } avatar ? new(avatar) : null;

    public override string Name => LocalizationText.Get("BattleAvatarStatus-BonusStatusName");
}

public sealed class AvatarLinkSkillStatus(int memoriaSkillId, int linkSkillId) : AvatarMemoriaSkillStatusBase(memoriaSkillId)
{
    public int LinkSkillId => linkSkillId;
    /// <summary>
    /// Looked up on first read and then kept; a missing row is not kept, so the next read searches
    /// again.
    /// </summary>
    public LinkSkillData? LinkSkill => field ??= MasterDataManager.Current.LinkSkill.FirstOrDefaultWithErrorLog(linkSkillId);
    public int Order => LinkSkill?.Order ?? 0;
}
