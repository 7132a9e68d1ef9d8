/*
 * Fills one view with the differences between two avatars of a unit: thumbnails, breakthrough
 * limit, growth rate, and the functions and skills the later one brings. Setup does it in one
 * pass, and its local functions share the range between the two limits to decide what is new.
 */
using Korvane.Town.Member.Skill;

namespace Korvane.Town.Member;

/// <summary>What one step of costume brings.</summary>
public sealed class UpgradePreview : Component
{
    public AvatarThumbnail beforeThumbnail = null!;
    public AvatarThumbnail afterThumbnail = null!;
    public ParameterChange maxBreakthrough = null!;
    public ParameterChange growthRate = null!;
    public CommonLock breedPreview = null!;
    public CommonLock breakSkinPreview = null!;
    public Node skeletonPreview = null!;
    public SkillRows skills = null!;
    public AvatarRarity unlockGalleryViewerSkeletonModeRarity = AvatarRarity.ur;

    public void Setup(UnitPlayerSubUnit unit, SubUnitAvatarData before, SubUnitAvatarData after)
    {
        var (from, to) = (before.RaritySetting?.MaxBreakthroughCount ?? 0, after.RaritySetting?.MaxBreakthroughCount ?? 0);
        var kind = after.WearableSubUnit!;
        beforeThumbnail.Setup(new AvatarThumbnailModel(unit, before));
        afterThumbnail.Setup(new AvatarThumbnailModel(unit, after));
        maxBreakthrough.Setup(from, to);
        // Scaled by 100 for display: 1.25 becomes 125. Rounding comes before the cast, which would
        // otherwise cut 114.99 to 114.
        growthRate.Setup((long)MathF.Round(before.GrowthRate * 100), (long)MathF.Round(after.GrowthRate * 100));
        ShowIfOpened(breedPreview, CommonSettingType.unit_breed_breakthrough_count.ToValue());
        ShowIfOpened(breakSkinPreview, kind.IsEnabledBreakMode() ? CommonSettingType.unit_break_skin_breakthrough_count.ToValue() : null);
        skeletonPreview.SetActive(after.Rarity == unlockGalleryViewerSkeletonModeRarity && kind.HasSkeleton);
        skills.Setup(
            [.. Knacks(), .. kind.LinkSkillSubUnits.Where(row => row.Rarity == after.Rarity).Select(row => new MemberSkillCellModel(row))]);

        // The lower end is left out and the upper kept: with limits 3 and 5, a threshold of 4 or 5
        // is new, but 3 was in reach already. A null compares as false, so a preview without a
        // threshold stays hidden.
        bool ComesInReach(int? breakthrough) => from < breakthrough && breakthrough <= to;

        void ShowIfOpened(CommonLock preview, int? breakthrough)
        {
            preview.Node.SetActive(ComesInReach(breakthrough));
            preview.Setup(breakthrough);
        }

        IEnumerable<MemberSkillCellModel> Knacks()
        {
            foreach (var skill in after.AvatarPassiveSkills.Select(row => row.PassiveSkill).OfType<PassiveSkillData>()
                .OrderBy(skill => skill.SortOrder))
                yield return new(skill);
            var ownAt = UnitCharacter.UnlockedAt(BreakthroughFunctionType.set_passive_skill_group);
            // The unit's own skill is listed only in the step that brings its unlocking count
            // within reach, and it carries that count as its lock.
            if (!ComesInReach(ownAt) || kind.UniquePassiveSkill is not { } own)
                yield break;
            var row = new MemberSkillCellModel(own);
            row.SetLockSetting(CommonLock.LockType.UnitTrialCount, ownAt, isLockSkillIcon: true);
            yield return row;
        }
    }
}
