/*
 * Turns a unit's raw columns into linked rows: its character, avatars, tags, active and passive
 * skills and lessons. The id lists are stored as strings, so they are parsed first and then looked
 * up, and the results are cached in the property. Release and region checks are computed on each
 * read, because they depend on the time and the region.
 */
namespace MasterData;

public sealed partial class SubUnitData : IUnit
{
    public enum BreakSupportPlatformType { AppStore = 1, GooglePlay = 2, DirectWindows = 3 }

    /// <summary>A profile shows the unit's own text where it has one, and else the character's.</summary>
    public bool IsOverrideIllustrator => Illustrator != "";

    public bool IsOverrideCv => Cv != "";

    public bool IsOverrideDetails => Details != "";

    public bool HasSkeleton => SkeletonId != "";

    public bool HasSkin => SkinId != "";

    /// <summary>
    /// Null when the id has no row; IsEnabledRegion then falls back to the unit's own limit.
    /// </summary>
    public CharacterData? Character => field ??= Tables.Character.FirstOrDefault(CharacterId);

    /// <summary>A limit on the character overrules the unit's own.</summary>
    public bool IsEnabledRegion =>
        Character is { LimitedRegion: not ApplicationRegion.none } ? Character.IsEnabledRegion : LimitedRegion.IsEnabledRegion();

    /// <summary>In the order of their steps.</summary>
    public SubUnitAvatarData[] Avatars =>
        field ??= [.. Tables.SubUnitAvatar.Where(row => row.WearableSubUnitId == Id).OrderBy(row => row.Index)];

    /// <summary>
    /// Avatars is already limited to this unit and sorted, so the first match is the step with the
    /// lowest Index.
    /// </summary>
    public SubUnitAvatarData? FirstAvatar => Avatars.RequiredWith(avatar => avatar.WearableSubUnitId, Id);

    /// <summary>
    /// A unit is released together with its first avatar, and one without avatars is not valid.
    /// </summary>
    public bool IsValid => FirstAvatar is { IsValid: true };

    /// <summary>
    /// An id without a tag row gives null, which OfType drops, so the array can be shorter than the
    /// list.
    /// </summary>
    public UnitTagData[] Tags =>
        field ??= [.. this.ConvertToIntArray(TagIds).Select(id => Tables.UnitTag.FirstOrDefaultWithErrorLog(id)).OfType<UnitTagData>()];

    public int[] ActiveSkillLearningGroupIds1 => field ??= this.ConvertToIntArray(BattleSkillLearningGroupIds1);

    public int[] ActiveSkillLearningGroupIds2 => field ??= this.ConvertToIntArray(BattleSkillLearningGroupIds2);

    /// <summary>
    /// Cached per unit, so the joins through the learning tables run once.
    /// </summary>
    public long[] LearningActiveSkillLevelIds1 => field ??= GetLearningActiveSkillLevelIds(ActiveSkillLearningGroupIds1);

    public long[] LearningActiveSkillLevelIds2 => field ??= GetLearningActiveSkillLevelIds(ActiveSkillLearningGroupIds2);

    public PassiveSkillLotGroupData[] PassiveSkillLotGroups =>
        field ??= [.. ToPassiveSkillLotGroups(this.ConvertToIntArray(PassiveSkillLotGroupNumbers))];

    /// <summary>
    /// The cast checks nothing: a number outside the enum is kept and simply matches no member.
    /// </summary>
    public BreakSupportPlatformType[] BreakSupportPlatformTargets =>
        field ??= [.. this.ConvertToIntArray(BreakSupportPlatforms).Select(number => (BreakSupportPlatformType)number)];

    public PassiveSkillGroupData? UniquePassiveSkillGroup => field ??= Tables.PassiveSkillGroup.FirstOrDefault(PassiveSkillGroupId);

    /// <summary>
    /// Takes the first level in the group's own order, and is null if the group, its levels or the
    /// skill is missing.
    /// </summary>
    public PassiveSkillData? UniquePassiveSkill => UniquePassiveSkillGroup?.PassiveSkillGroupLevels.FirstOrDefault()?.PassiveSkill;

    public LinkSkillSubUnitData[] LinkSkillSubUnits => field ??= Tables.LinkSkillSubUnit.AllWith(row => row.SubUnitId, Id);

    /// <summary>The star level that the points have reached at that breakthrough.</summary>
    public LessonData? GetLessonData(int targetBreakthrough, int targetLessonPoint) => Tables.Lesson
        .Where(row => row.LessonGroupId == LessonGroupId && row.Breakthrough == targetBreakthrough)
        .Where(row => row.TotalLessonPoint <= targetLessonPoint)
        .MaxBy(row => row.TotalLessonPoint);

    /// <summary>The program is the directly distributed desktop player, whichever system it runs on.</summary>
    public bool IsEnabledBreakMode() => BreakSupportPlatformTargets.Contains(BreakSupportPlatformType.DirectWindows);

    /// <summary>
    /// Goes from group to details to skill level. A detail without a level yields a null id, which
    /// OfType removes while unwrapping long? to long.
    /// </summary>
    public long[] GetLearningActiveSkillLevelIds(int[] activeSkillLearningGroupIds) =>
    [
        .. activeSkillLearningGroupIds
            .SelectMany(groupId => Tables.BattleSkillLearningDetail.Where(row => row.BattleSkillLearningGroupId == groupId))
            .Select(detail => detail.BattleSkillLevel?.Id)
            .OfType<long>(),
    ];

    /// <summary>
    /// Follows the order of the numbers given. One number can bring several rows, an unknown one
    /// brings none, and a repeated one brings its rows again.
    /// </summary>
    public IEnumerable<PassiveSkillLotGroupData> ToPassiveSkillLotGroups(int[] passiveSkillGroupLotNumbers) =>
        passiveSkillGroupLotNumbers.SelectMany(number => Tables.PassiveSkillLotGroup.Where(row => row.GroupNumber == number));

    /// <summary>
    /// A unit without a fixed skill is allowed, so a missing group is logged as information and the
    /// result is null.
    /// </summary>
    public PassiveSkillData? GetFixedPassiveSkill()
    {
        if (UniquePassiveSkillGroup is null)
            Log.Info("パッシブスキル固定枠が設定されていません。「Earn解放Lite」ユニットでのみ許容想定です。");
        return UniquePassiveSkill;
    }

    /// <summary>The first level of every skill line that the unit can draw.</summary>
    public IEnumerable<PassiveSkillData> GetLotteryPassiveSkill() => PassiveSkillLotGroups
        .SelectMany(lot => lot.PassiveSkillGroup?.PassiveSkillGroupLevels ?? [])
        .Where(level => level.Level == 1)
        .Select(level => level.PassiveSkill)
        .OfType<PassiveSkillData>()
        .Distinct()
        .OrderBy(skill => skill.SortOrder);

    /// <summary>The fixed skill, then those of the avatars, then those of the lottery.</summary>
    public IEnumerable<PassiveSkillData> GetAllPassiveSkillData()
    {
        // A row without a skill has a null sort key and sorts first, which does no harm because
        // OfType drops it below.
        var ofAvatars = Avatars.SelectMany(avatar => avatar.AvatarPassiveSkills).Select(row => row.PassiveSkill)
            .OrderBy(skill => skill?.SortOrder);
        // Prepending after the sort keeps the fixed skill in front whatever its SortOrder.
        // Distinct applies only within the lottery part, so a skill that is both fixed and
        // drawable appears twice.
        return [.. ofAvatars.Prepend(GetFixedPassiveSkill()).OfType<PassiveSkillData>(), .. GetLotteryPassiveSkill()];
    }
}
